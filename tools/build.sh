# For ./play and ./test: installs what is missing, then builds.
# build FOLDER TARGET CMAKE-OPTIONS...
# install_missing [PACKAGE...]: other tools name their own

. tools/notices.sh

# Prints what stands before a command that only root may run.
as_root() {
  if [ "$(id -u)" = 0 ]; then return
  elif command -v sudo >/dev/null && { [ -n "$in_terminal" ] || sudo -n true 2>/dev/null; }; then echo sudo
  elif command -v pkexec >/dev/null && [ -z "$in_terminal" ]; then echo pkexec  # asks for the password in a window
  else return 1
  fi
}

install_missing() {
  local wanted missing package
  wanted=${*:-$(sed 's/^[^:]*://' tools/packages.txt)}
  missing=$(comm -23 <(printf '%s\n' $wanted | sort -u) \
                     <(dpkg-query -W -f '${db:Status-Status} ${Package}\n' $wanted 2>/dev/null | sed -n 's/^installed //p' | sort -u))
  [ -z "$missing" ] && return
  echo "Installing:" $missing
  local root
  root=$(as_root) || fail "These packages are missing. In a terminal, type:
sudo apt install" $missing
  local log
  log=$(mktemp)
  # In one go, so that the password is asked for once. An old list of packages may still do.
  meanwhile install 0 $root sh -c 'apt-get update -qq; DEBIAN_FRONTEND=noninteractive exec apt-get install -y -qq --no-install-recommends "$@"' \
    install $missing >"$log" 2>&1 </dev/null ||
    { tail -n 20 "$log" >&2; rm -f "$log"; fail "The packages could not be installed."; }
  rm -f "$log"
}

# take_lock DESCRIPTOR FILE: held until that is closed, in programs started meanwhile, too
take_lock() {
  eval "exec $1>\"$2\""
  flock -n "$1" || { echo "Another run is busy here. This one waits for it."; flock "$1"; }
}

# Of lines that begin with "12%" each tenth is shown, one behind the other. All others are shown as they are.
show_progress() {
  local line tenths=0 open=
  while IFS= read -r line; do
    if [[ $line =~ ^\ *([0-9]+)% ]]; then
      ((BASH_REMATCH[1] / 10 > tenths)) || continue
      tenths=$((BASH_REMATCH[1] / 10)) open=yes
      printf '%s0%% ' $tenths
    else
      [ -z "$open" ] || echo
      open=
      printf '%s\n' "$line"
    fi
  done
  [ -z "$open" ] || echo
}

build() {
  local folder=$1 target=$2
  shift 2
  if ! { true >>"$folder.lock"; } 2>/dev/null; then  # whoever may only read here plays what another account has built
    [ -r "$folder.lock" ] && [ -x "$folder/$target" ] || fail "The game isn't built yet, and only $(stat -c %U .) can do that. Start it from that account once."
    exec 9<"$folder.lock"
    meanwhile build 2 flock --shared 9
    return
  fi
  install_missing
  take_lock 9 "$folder.lock"  # until the script ends: two at a time would spoil each other's work
  # A build knows where it was made, and nothing of the folder's new name or of a copy.
  [ -f "$folder/CMakeCache.txt" ] && [ ! "$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt")" -ef . ] && rm -rf "$folder"
  [ -f "$folder/build.ninja" ] || echo "Building. The first time takes a few minutes."
  if [ ! -f "$folder/build.ninja" ] || [ "$(cat "$folder.options" 2>/dev/null)" != "$*" ]; then
    cmake -G Ninja -S . -B "$folder" "$@" >"$folder.log" 2>&1 || { cat "$folder.log" >&2; fail "The build could not be set up."; }
    echo "$*" >"$folder.options"
  fi
  # What is dated ahead of the clock would be compiled again at each start.
  find CMakeLists.txt assets src tests tools -newermt now -exec touch {} + 2>/dev/null
  # A run of its own for CMake, where that is needed: in the same run as the build, its steps would count as half of the progress.
  ninja -C "$folder" build.ninja >"$folder.log" 2>&1 || { cat "$folder.log" >&2; fail "The build could not be set up."; }
  # JOBS=3 ./play leaves room for others.
  NINJA_STATUS='%p ' meanwhile build 2 ninja -C "$folder" ${JOBS:+-j "$JOBS"} "$target" | grep --line-buffered -v '^ninja: \(no work to do\|Entering\)' | show_progress
  [ "${PIPESTATUS[0]}" = 0 ] || fail "The build failed."
}
