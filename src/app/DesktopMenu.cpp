/*
 * Adds the game's editions to the menu of a Linux desktop, or removes them if they are already
 * there. Toggle decides which by reading the existing entry files, so no other record is kept. For
 * each edition it writes an icon and a .desktop file, whose text comes from Entry. The file names,
 * the icon name and the window class are all built from the same application ID, which lets the
 * desktop match them.
 */
#include "app/DesktopMenu.h"

#include <cstdio>
#include <filesystem>
#include <utility>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/platform/LinuxPlatform.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"

using engine::Files;
using QX::Vesk::Core::Games;
using QX::Base::QXBaseLanguage;
using QX::Vesk::Core::VeskGameName;

namespace {

// Each name serves as the argument of --edition, selects the application ID, and must also be
// readable as a value of Games, because Toggle uses the parsed result without a check.
constexpr const char* Editions[]{"ostrel", "quorra", "belvane", "lurra"};

// A language may appear under several locale codes, and each gets its own Name line. Traditional
// Chinese, for instance, is written for zh_TW, zh_HK and zh_MO.
constexpr std::pair<QXBaseLanguage, const char*> Languages[]{
    {QXBaseLanguage::ChineseSimplified, "zh"}, {QXBaseLanguage::ChineseTraditional, "zh_TW"}, {QXBaseLanguage::ChineseTraditional, "zh_HK"},
    {QXBaseLanguage::ChineseTraditional, "zh_MO"}, {QXBaseLanguage::Danish, "da"}, {QXBaseLanguage::Dutch, "nl"},
    {QXBaseLanguage::Finnish, "fi"}, {QXBaseLanguage::French, "fr"}, {QXBaseLanguage::German, "de"}, {QXBaseLanguage::Indonesian, "id"},
    {QXBaseLanguage::Italian, "it"}, {QXBaseLanguage::Japanese, "ja"}, {QXBaseLanguage::Korean, "ko"}, {QXBaseLanguage::Norwegian, "nb"},
    {QXBaseLanguage::Norwegian, "nn"}, {QXBaseLanguage::Norwegian, "no"}, {QXBaseLanguage::Polish, "pl"}, {QXBaseLanguage::Portuguese, "pt"},
    {QXBaseLanguage::Russian, "ru"}, {QXBaseLanguage::Spanish, "es"}, {QXBaseLanguage::Swedish, "sv"}, {QXBaseLanguage::Thai, "th"},
    {QXBaseLanguage::Turkish, "tr"}};

/// Quotes a word for the command in a .desktop file. The word may contain any characters, as folder names do.
std::string Quoted(const std::string& word) {
  // For example, "a$b" gets two backslashes before the dollar sign, a single backslash becomes
  // four, and "50%" becomes "50%%", because a lone percent sign starts a field code in an Exec
  // line.
  std::string quoted = "\"";
  for (char c : word) {
    // The quoted word needs a backslash before these characters. The .desktop file contains each backslash twice.
    if (c == '"' || c == '`' || c == '$' || c == '\\') quoted += c == '\\' ? "\\\\\\" : "\\\\";
    quoted += c;
    if (c == '%') quoted += c;
  }
  return quoted + "\"";
}

/// Returns the line of a .desktop file that starts the game from this folder.
std::string ExecLine(const std::string& edition) {
  // Resolving the ".." gives one folder the same text each time, which matters because Toggle
  // searches the entry files for this exact line.
  return "Exec=" + Quoted(std::filesystem::weakly_canonical(engine::Resources::ProjectFolder() + "../play").string()) + " --edition " + edition + "\n";
}

std::string IdOf(const std::string& edition) { return engine::LinuxPlatform({.edition = edition}).AppId(); }
std::string EntryFile(const std::string& edition) { return engine::Platform::UserDataFolder() + "applications/" + IdOf(edition) + ".desktop"; }
std::string IconFile(const std::string& edition) {
  return engine::Platform::UserDataFolder() + "icons/hicolor/scalable/apps/" + IdOf(edition) + ".svg";
}

}  // namespace

std::string DesktopMenu::Entry(const std::string& edition) {
  // Selecting the edition changes what VeskGameName returns, so it must come before the titles are
  // read. The edition stays selected afterwards.
  if (!VeskGameName::SelectEdition(edition)) return "";
  std::string text = "[Desktop Entry]\nType=Application\nCategories=Game;KidsGame;\nName=" + VeskGameName::GetTitleText(QXBaseLanguage::English) + "\n";
  const auto& titles = VeskGameName::Data().LocalisedTextDictionary;
  for (auto& [language, code] : Languages)
    if (auto title = titles.find(language); title != titles.end()) text += std::string("Name[") + code + "]=" + title->second + "\n";
  return text + ExecLine(edition) + "Icon=" + IdOf(edition) + "\nStartupWMClass=" + IdOf(edition) + "\nStartupNotify=true\n";
}

int DesktopMenu::Toggle() {
  // One missing or outdated entry is enough to make this false, and then all entries are written
  // again instead of being removed.
  bool there = true, fine = true;
  // Entries that lead to another folder don't count: the project was moved, and the entries must be written again.
  for (auto* edition : Editions) there = there && Files::Read(EntryFile(edition)).value_or("").find(ExecLine(edition)) != std::string::npos;
  for (auto* edition : Editions) {
    if (there) {
      // The old value of fine stands last, so a failure with one edition doesn't keep the next
      // ones from being handled.
      fine = Files::Delete(EntryFile(edition)) && Files::Delete(IconFile(edition)) && fine;
      continue;
    }
    const auto icon = Files::Read(engine::Resources::ProjectFolder() + "pictures/" + VeskGameName::IconOf(*engine::ParseEnum<Games>(edition, true)) + ".svg");
    // The entry is written only after its icon was read and written, so a failure there doesn't
    // produce a new entry without a picture.
    fine = icon && Files::Write(IconFile(edition), *icon) && Files::Write(EntryFile(edition), Entry(edition)) && fine;
  }
  if (fine) std::printf(there ? "The games are no longer in the desktop's menu.\n" : "The four games are in the desktop's menu now.\n");
  // The result suits a process exit code: 0 if every step worked, otherwise 1, in which case
  // nothing is printed here.
  return fine ? 0 : 1;
}
