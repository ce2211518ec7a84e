#!/usr/bin/env bash
# Starts the game. Builds it when its sources have changed, installs what this machine lacks, and says so.
set -euo pipefail
cd "$(dirname "$0")"
source ./scripts/ready.sh

publish_game
game=(artifacts/play/Pitchvane "$@")
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [ "$(uname)" = Linux ]; then
  need_virtual_screen
  echo "This machine has no display: the game runs on a virtual screen."
  exec xvfb-run -a -s "-screen 0 1440x900x24" "${game[@]}"
fi
exec "${game[@]}"
