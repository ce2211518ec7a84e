#!/usr/bin/env bash
# Plays a copy of the folder that a friend would get, far from here, in a real window: to a new career, its first match, and out again.
set -euo pipefail
cd "$(dirname "$0")/.."
source ./scripts/ready.sh

need_virtual_desk
publish_game
elsewhere=$(mktemp -d)
trap 'rm -rf "$elsewhere"' EXIT
cp -r artifacts/play "$elsewhere/Pitchvane"
run_lab firstday "$elsewhere/Pitchvane/Pitchvane" "$@"
