# For tools/build.sh: who starts the game from the desktop's menu sees no terminal, so a window tells what goes on.

in_terminal=yes
[ -t 0 ] || [ -t 1 ] || [ -t 2 ] || [ -n "${CI:-}" ] || [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || in_terminal=

# The text of that name in tools/notices.txt, in the language that the game will speak.
notice() {
  local languages=${LC_ALL:-${LC_MESSAGES:-${LANG:-C}}} language text IFS=:
  case $languages in
    C | C.* | POSIX) languages=en ;;
    *) languages=${LANGUAGE:-$languages} ;;  # a list, the dearest first
  esac
  for language in $languages en; do
    case $language in
      zh_TW* | zh_HK* | zh_MO*) language=zh_TW ;;
      nn | nn_* | no | no_*) language=nb ;;
      C | C.* | POSIX) language=en ;;
      *) language=${language%%[!a-z]*} ;;
    esac
    text=$(sed -n "s/^$1 $language: //p" tools/notices.txt)
    [ -z "$text" ] || break
  done
  echo "$text"
}

# show info|error TEXT ENGLISH: takes this shell's place until the window is closed.
show() {
  local text
  export LC_ALL=C.UTF-8  # is always there, and else they may refuse other letters
  if command -v zenity; then exec zenity --"$1" --no-markup --width=420 --title=Vesk --text="$2"; fi
  if command -v kdialog; then exec kdialog --title Vesk --"${1/info/msgbox}" "$2"; fi
  command -v notify-send && notify-send -t 60000 Vesk "$2" && exit  # fails where no desktop listens
  command -v xmessage && [ -n "${DISPLAY:-}" ] || exit 2
  text=$(iconv -f UTF-8 -t LATIN1//TRANSLIT <<<"$2")  # it has no other letters: more "?" stand for those
  [ "$(tr -cd '?' <<<"$text")" = "$(tr -cd '?' <<<"$2")" ] || text=$3
  exec xmessage -center -title Vesk "$(fold -s -w 70 <<<"$text")"
}

# meanwhile NOTICE SECONDS COMMAND...: runs it; whoever has waited for so long reads why.
meanwhile() {
  local text english code window= seconds=$2
  text=$(notice "$1") english=$(LC_ALL=C notice "$1")
  shift 2
  if [ -z "$in_terminal" ]; then
    (sleep "$seconds" && show info "$text" "$english") >/dev/null 2>&1 9>&- &
    window=$!
  fi
  "$@"
  code=$?
  [ -z "$window" ] || { kill "$window"; wait "$window"; } 2>/dev/null
  return $code
}

fail() {
  echo "$*" >&2
  [ -n "$in_terminal" ] || (show error "$(notice fail)

$*" "$(LC_ALL=C notice fail)

$*") >/dev/null 2>&1 9>&-
  exit 1
}
