#!/usr/bin/env bash
# Starts the game. Builds it when its sources have changed, installs what this machine lacks, and says so.
set -euo pipefail
cd "$(dirname "$0")"
source ./scripts/ready.sh

# Its date is that of the last build's beginning: what changed during a build is built the next time.
built=artifacts/play/built
if [ ! -e $built ] || [ -n "$(find src tools assets/world Directory.*.props \( -name bin -o -name obj \) -prune -o -type f -newer $built -print)" ]; then
  echo "Building the game, which can take a minute."
  mkdir -p artifacts
  touch artifacts/building
  dotnet publish src/Pitchvane.Desktop --use-current-runtime -o artifacts/play --nologo -v q
  mv artifacts/building $built
fi

game=(dotnet artifacts/play/Pitchvane.dll "$@")
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [ "$(uname)" = Linux ]; then
  need_virtual_screen
  echo "This machine has no display: the game runs on a virtual screen."
  exec xvfb-run -a -s "-screen 0 1440x900x24" "${game[@]}"
fi
exec "${game[@]}"
