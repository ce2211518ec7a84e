#!/usr/bin/env bash
# Opens real windows on virtual screens and looks at every pixel of them; with --all on every kind of screen.
set -euo pipefail
cd "$(dirname "$0")/.."
source ./scripts/ready.sh

need_virtual_desk
run_lab windows "$@"
