# Functions for ./play, ./test and other scripts:
# build FOLDER TARGET CMAKE-OPTIONS... installs missing packages and builds the target.
# install_missing [PACKAGE...] installs those of the packages that are missing. Without arguments, these are the game's packages.

. tools/notices.sh

# Prints the program that runs a command as root, or nothing if this is root. Fails if there is no such program.
as_root() {
  if [ "$(id -u)" = 0 ]; then return
  # On many computers, the user's account may not use sudo. "sudo -v" finds that out. It replaces %p by the name of an account.
  elif command -v sudo >/dev/null && { sudo -n true 2>/dev/null || { [ -n "$in_terminal" ] &&
    sudo -v -p "The game needs more packages. To install them, type the password of %p (it stays invisible), and press Enter: "; }; }; then echo sudo
  # Asks for an administrator's password in a window.
  elif command -v pkexec >/dev/null && [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; then echo pkexec
  else return 1
  fi
}

install_missing() {
  local wanted missing
  wanted=${*:-$(sed 's/^[^:]*://' tools/packages.txt)}
  missing=$(comm -23 <(printf '%s\n' $wanted | sort -u) \
                     <(dpkg-query -W -f '${db:Status-Status} ${Package}\n' $wanted 2>/dev/null | sed -n 's/^installed //p' | sort -u))
  [ -z "$missing" ] && return
  # Debian drops old packages. The game is then built without them, or CMake names the library that it needs. If apt has no lists of
  # packages yet, all are tried.
  if apt-cache policy | grep -q ' Packages$'; then missing=$(apt-cache pkgnames | grep -xF "$missing") || return 0; fi
  local root
  root=$(as_root) || {
    # In a terminal, sudo can ask for the password, and the command below can be copied.
    [ -n "$in_terminal" ] || fail "The game needs more packages. To install them, type this in a terminal:"$'\n'"'$PWD/play'"
    fail "The game needs more packages, but this account can't install them. Ask the computer's administrator to do that. Or type this in a terminal, and then the password of the user root:
su - -c 'apt update; apt install" $missing"'"
  }
  echo "Installing:" $missing
  local log reason
  log=$(mktemp)
  # A single shell runs both commands, so that the password is asked for once. If the update fails, an old list may still do.
  # After the computer's start, Debian often installs updates by itself. The timeout lets apt-get wait for the end of that. Without
  # the internet, apt-get would try each package four times, which takes five minutes.
  meanwhile install 0 $root sh -c 'apt-get update -qq; DEBIAN_FRONTEND=noninteractive exec apt-get install -y -qq --no-install-recommends -o DPkg::Lock::Timeout=600 -o Acquire::Retries=1 "$@"' \
    install $missing >"$log" 2>&1 </dev/null ||
    { reason=$(tail -n 8 "$log"); rm -f "$log"; fail "These packages could not be installed:" $missing$'\n'"$reason
Is this computer connected to the internet? If it is, see \"If something goes wrong\" in the file README.md."; }
  rm -f "$log"
}

# take_lock DESCRIPTOR FILE waits for the lock. Later programs inherit the descriptor. The lock is free when all have closed it.
take_lock() {
  eval "exec $1>\"$2\""
  flock -n "$1" || { echo "Another run is busy here. This one waits for it."; flock "$1"; }
}

# Turns lines that begin with a percentage, such as "12%", into a single line: 10% 20% 30%. Prints all other lines unchanged.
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

# Succeeds if the program has been built and finds its libraries. An upgrade of Debian can replace a library by a newer version.
can_run() { [ -x "$1" ] && ! ldd "$1" 2>/dev/null | grep -q 'not found'; }

# set_up FOLDER CMAKE-OPTIONS... lets CMake search for all libraries, and forget where they were before an upgrade.
set_up() {
  local folder=$1
  shift
  rm -f "$folder/CMakeCache.txt"
  cmake -G Ninja -S . -B "$folder" "$@" >"$folder.log" 2>&1 || { cat "$folder.log" >&2; fail "The build could not be set up. This file tells the reason: $PWD/$folder.log"; }
  echo "$*" >"$folder.options"
}

build() {
  local folder=$1 target=$2
  shift 2
  if ! { true >>"$folder.lock"; } 2>/dev/null; then  # without write access, the build of another account is used
    [ -r "$folder.lock" ] && can_run "$folder/$target" || fail "The game must be built first, and only $(stat -c %U .) can do that. Start it from that account once."
    exec 9<"$folder.lock"
    meanwhile build 2 flock --shared 9
    return
  fi
  install_missing
  take_lock 9 "$folder.lock"  # prevents two builds in this folder at the same time
  # A build contains the project's path, and fits one version of the compiler. If the project was moved or copied, or if Debian was
  # upgraded, the game must be built anew.
  { [ "$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt")" -ef . ] &&
    grep -q "COMPILER_VERSION \"$("${CXX:-c++}" -dumpversion)" "$folder"/CMakeFiles/*/CMakeCXXCompiler.cmake; } 2>/dev/null || rm -rf "$folder"
  [ ! -e "$folder/$target" ] || can_run "$folder/$target" || rm -rf "$folder"
  [ -f "$folder/build.ninja" ] || echo "Building. The first time takes a few minutes."
  # The build must find its libraries again after packages were installed or removed.
  [ -f "$folder/build.ninja" ] && [ "$folder.options" -nt /var/lib/dpkg/status ] && [ "$(cat "$folder.options")" = "$*" ] || set_up "$folder" "$@"
  # Files with a date in the future would be compiled again each time.
  find CMakeLists.txt assets src tests tools -newermt now -exec touch {} + 2>/dev/null
  # Runs CMake again if needed. This is a separate step, because it would otherwise count as half of the progress shown below.
  ninja -C "$folder" build.ninja >"$folder.log" 2>&1 || set_up "$folder" "$@"
  # JOBS=3 ./play only uses three processors.
  NINJA_STATUS='%p ' meanwhile build 2 ninja -C "$folder" ${JOBS:+-j "$JOBS"} "$target" | tee "$folder.log" | grep --line-buffered -v '^ninja: \(no work to do\|Entering\)' | show_progress
  [ "${PIPESTATUS[0]}" = 0 ] || fail "The build failed. This file tells the reason: $PWD/$folder.log"
}
