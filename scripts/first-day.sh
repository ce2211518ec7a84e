#!/usr/bin/env bash
# Plays the published game in a real window: to a new career, one day, and out again.
set -euo pipefail
cd "$(dirname "$0")/.."
source ./scripts/ready.sh

need_virtual_desk
publish_game
dotnet run --no-build --project tools/Pitchvane.Lab -- firstday artifacts/play/Pitchvane.dll "$@"
