/*
 * Provides the basic device, which works without a window and which other platforms override, and
 * keeps the device in use in a single slot. The folder methods take a base folder from the
 * environment, or a usual one below the home folder, and create what they return. Other files such
 * as the device's ID build on these folders. What needs a screen or a plug-in is only logged here.
 */
#include "engine/platform/Platform.h"

#include <pwd.h>
#include <sys/utsname.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <cstdlib>
#include <random>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/Locale.h"

namespace engine {
namespace {

// Created at the first call, so Current also works before Use. The slot is never left empty, as
// Use replaces null with a plain Platform.
std::unique_ptr<Platform>& Slot() {
  static std::unique_ptr<Platform> platform = std::make_unique<Platform>();
  return platform;
}

// A relative HOME is ignored, as it would depend on the working directory. Then the user database
// decides, and "/tmp" is the last resort.
std::string Home() {
  if (const char* home = std::getenv("HOME"); home && *home == '/') return home;
  const passwd* user = getpwuid(getuid());
  return user && user->pw_dir ? user->pw_dir : "/tmp";
}

/// Returns a base folder by the XDG rules, which ignore a variable with a relative path.
std::string BaseFolder(const char* variable, const char* belowHome) {
  if (const char* set = std::getenv(variable); set && *set == '/') return set;
  return Home() + belowHome;
}

// Creates the folder and adds the slash that callers rely on when they append a file name, as
// DeviceId does.
std::string Made(std::string folder) {
  if (!Files::MakeFolder(folder)) Log::Once(Log::Level::Error, folder + ": this folder can't be created, so nothing can be saved in it");
  return folder + "/";
}

}  // namespace

const EnumInfo& EnumOf(Installation) {
  static const EnumInfo info("Installation", {{"Store", 0}, {"Developer", 1}, {"Editor", 2}});
  return info;
}

const EnumInfo& EnumOf(ScreenOrientation) {
  static const EnumInfo info("ScreenOrientation",
                             {{"Portrait", 1}, {"PortraitUpsideDown", 2}, {"LandscapeLeft", 3}, {"LandscapeRight", 4}});
  return info;
}

Platform& Platform::Current() { return *Slot(); }
// Destroys the previous device, so references from an earlier call of Current become invalid.
void Platform::Use(std::unique_ptr<Platform> platform) {
  Slot() = platform ? std::move(platform) : std::make_unique<Platform>();
}

double Platform::Seconds() {
  // This clock doesn't jump when the system's time is changed. Its start is arbitrary, so only
  // differences between two calls have a meaning.
  return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}

std::string Platform::UserDataFolder() { return BaseFolder("XDG_DATA_HOME", "/.local/share") + "/"; }
std::string Platform::DataFolder() { return Made(UserDataFolder() + AppId()); }
std::string Platform::SharedFolder() {
  const std::string id = AppId();
  // Replaces the last part of the ID, so that all editions get the same folder: "org.vesk.ostrel"
  // becomes "org.vesk.shared".
  return Made(UserDataFolder() + id.substr(0, id.rfind('.')) + ".shared");
}
std::string Platform::CacheFolder() { return Made(BaseFolder("XDG_CACHE_HOME", "/.cache") + "/" + AppId()); }

std::string Platform::PicturesFolder() {
  // The folder's name depends on the user's language. The desktop's settings contain it as XDG_PICTURES_DIR="$HOME/Bilder".
  const std::string key = "\nXDG_PICTURES_DIR=\"$HOME", home = Home();
  // The added line break lets the key match in the first line, too. As the key begins with a line
  // break, a line that is commented out with "#" doesn't match.
  const std::string said = "\n" + Files::Read(BaseFolder("XDG_CONFIG_HOME", "/.config") + "/user-dirs.dirs").value_or("");
  const size_t at = said.find(key), from = at + key.size();
  // The example above gives "/Bilder", the part between $HOME and the closing quote. If the entry
  // is missing or its path doesn't begin with $HOME, "/Pictures" is used.
  const std::string folder = at == said.npos ? "/Pictures" : said.substr(from, said.find('"', from) - from);
  return Made(home + folder);
}

std::string Platform::Language() { return Locale::OfUser().language; }
std::string Platform::Country() { return Locale::OfUser().country; }

std::string Platform::AppVersion() { return "1.0.0"; }  // raise it for each release (docs/architecture.md)
std::string Platform::SystemVersion() {
  if (auto release = Files::Read("/etc/os-release")) {
    // Here too, the line break ties the key to the start of a line, including the first one.
    const std::string key = "\nPRETTY_NAME=\"", text = "\n" + *release;
    if (auto at = text.find(key); at != std::string::npos)
      return text.substr(at + key.size(), text.find('"', at + key.size()) - at - key.size());
  }
  utsname system{};
  uname(&system);
  return std::string(system.sysname) + " " + system.release;
}

std::string Platform::DeviceId() {
  const std::string file = SharedFolder() + "device-id";
  auto known = Files::Read(file);
  // An ID is kept only if it has exactly 32 hexadecimal digits. A missing, shortened or otherwise
  // changed file leads to a new one.
  if (known && known->size() == 32 && std::ranges::all_of(*known, [](unsigned char c) { return std::isxdigit(c); }))
    return *known;
  std::random_device chance;
  std::string id;
  for (int i = 0; i < 32; ++i) id += "0123456789abcdef"[chance() % 16];
  Files::Write(file, id);
  return id;
}

bool Platform::MayOpen(std::string_view url) {
  static constexpr std::array<std::string_view, 3> kinds{"http://", "https://", "mailto:"};
  const bool known = std::ranges::any_of(kinds, [&](auto kind) { return url.size() > kind.size() && url.starts_with(kind); });
  // Refuses spaces and control characters. The character must be unsigned: bytes of UTF-8 letters
  // could otherwise be negative and count as control characters.
  return known && std::ranges::none_of(url, [](unsigned char c) { return c <= ' ' || c == 0x7f; });
}

void Platform::OpenUrl(const std::string& url) {
  if (MayOpen(url)) Log::Info("this device can't show web pages, so this one isn't opened: " + url);
  else Log::Warning("not a web address, so it isn't opened: " + url);
}

void Platform::OpenOwnPage(const std::string& file) { Log::Info("this device can't show web pages, so this one isn't opened: " + file); }

void Platform::ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>&,
                           std::function<void(int)> done) {
  Log::Info("message: " + title + ": " + text);
  // Nobody can tap a button here, so the first one is reported at once, before ShowMessage
  // returns. Callers must be ready for that.
  if (done) done(0);
}

ScreenOrientation Platform::Orientation() const {
  const Vec2 size = ScreenSize();
  const bool isWide = size.x > size.y;
  // If the window couldn't be turned, the requested orientation still counts until the window's size changes.
  const auto wide = [](ScreenOrientation o) { return o == ScreenOrientation::LandscapeLeft || o == ScreenOrientation::LandscapeRight; };
  // If Portrait was requested while the window had 1280x720 pixels, Portrait is returned as long
  // as it keeps that size. At 1000x700, the shape decides and gives LandscapeLeft; at 720x1280,
  // the request fits again.
  if (orientation && (wide(*orientation) == isWide || size == askedAt)) return *orientation;
  return isWide ? ScreenOrientation::LandscapeLeft : ScreenOrientation::Portrait;
}

std::string Platform::CallPlugin(const std::string& plugin, const std::string& function, const std::vector<std::string>&) {
  Log::Info("this device has no plug-in " + plugin + " for " + function);
  return "";
}

}  // namespace engine
