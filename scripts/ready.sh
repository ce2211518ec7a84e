# Sourced by play.sh and test.sh: what the game needs beside the .NET SDK.

need_dotnet() {
  command -v dotnet >/dev/null || { echo "Please install the .NET SDK 10 first: https://dot.net"; exit 1; }
}

# A screen and an OpenGL driver in memory, for a machine that has neither. Only Debian and its children can be helped.
need_virtual_screen() {
  if command -v xvfb-run >/dev/null && ldconfig -p | grep -q 'libGLX_mesa\|libGL.so.1'; then return; fi
  if ! command -v apt-get >/dev/null || [ "$(id -u)" != 0 ]; then
    echo "Please install a virtual screen (Xvfb) and Mesa's OpenGL driver, or run this as root on Debian."
    exit 1
  fi
  echo "Installing a virtual screen and a software OpenGL driver."
  apt-get update -qq
  DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends xvfb xauth libgl1 libglx-mesa0 libgl1-mesa-dri libxtst6 >/dev/null
}

need_dotnet
