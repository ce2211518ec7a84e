# Sourced by play.sh, test.sh and the scripts beside it: what they need beside the .NET SDK.

need_dotnet() {
  command -v dotnet >/dev/null || { echo "Please install the .NET SDK 10 first: https://dot.net"; exit 1; }
}

# A screen and an OpenGL driver in memory, for a machine that has neither.
need_virtual_screen() {
  if command -v xvfb-run >/dev/null && ldconfig -p | grep -q 'libGLX_mesa\|libGL.so.1'; then return; fi
  install "a virtual screen (Xvfb) and Mesa's OpenGL driver" xvfb xauth libgl1 libglx-mesa0 libgl1-mesa-dri libxtst6
}

# On that screen a window manager, and hands that move its mouse.
need_virtual_desk() {
  need_virtual_screen
  if type openbox xdotool xrdb xwininfo xprop >/dev/null 2>&1; then return; fi
  install "a window manager (openbox) and X11's tools" openbox xdotool x11-xserver-utils x11-utils
}

# Only Debian and its children can be helped.
install() {
  if ! command -v apt-get >/dev/null || [ "$(id -u)" != 0 ]; then
    echo "Please install $1, or run this as root on Debian."
    exit 1
  fi
  echo "Installing $1."
  apt-get update -qq
  DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${@:2}" >/dev/null
}

# As players have it. The date of "built" is that of the last build's beginning: what changed during a build is built the next time.
publish_game() {
  local built=artifacts/play/built
  if [ -e $built ] && [ -z "$(find src tools assets Directory.*.props \( -name bin -o -name obj \) -prune -o -type f -newer $built -print)" ]; then return; fi
  echo "Building the game, which can take a minute."
  mkdir -p artifacts
  rm -rf artifacts/play
  touch artifacts/building
  dotnet publish src/Pitchvane.Desktop --use-current-runtime -o artifacts/play --nologo -v q
  mv artifacts/building $built
}

# The workbench, built first unless somebody has just done so.
run_lab() {
  dotnet run ${LAB_IS_BUILT:+--no-build} --project tools/Pitchvane.Lab -- "$@"
}

need_dotnet
