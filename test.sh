#!/usr/bin/env bash
# Passes the tests, with --all the long ones too. Installs what this machine lacks, and says so.
set -euo pipefail
cd "$(dirname "$0")"
source ./scripts/ready.sh

dotnet build Pitchvane.slnx --nologo -v q
if [ $# = 0 ]; then set -- --filter "Category!=Slow"; elif [ "$1" = --all ]; then shift; fi
dotnet test tests/Pitchvane.Tests --no-build --nologo "$@"
