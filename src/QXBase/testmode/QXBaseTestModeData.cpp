/*
 * Keeps the testers' settings in the preferences as scrambled Base64 text. The constructor loads
 * them and applies the forced mode, and each setter saves the whole set at once. The app's ID is
 * the key for both the entry's name and its content, so a different ID no longer finds or reads
 * what was stored.
 */
#include "QXBase/testmode/QXBaseTestModeData.h"

#include <glib.h>

#include <memory>

#include "QXBase/data/SectionText.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

/// Reads or writes an enum as a number. Unknown numbers are ignored.
template <class E> void DescribeNumber(Description& d, const char* name, E& value) {
  int number = static_cast<int>(value);
  d(name, number);
  if (EnumOf(E{}).Has(number)) value = static_cast<E>(number);
}

/// XORs the bytes of the text with the low bytes of the key's UTF-16 units. The key is repeated.
void Scramble(std::string& text, const std::string& key) {
  glong length = 0;
  const std::unique_ptr<gunichar2, void (*)(void*)> units(g_utf8_to_utf16(key.data(), static_cast<glong>(key.size()), nullptr, &length, nullptr), &g_free);
  // An empty key or one that isn't valid UTF-8 leaves the text as it is.
  if (!units || length == 0) return;
  // A second pass with the same key restores the text: 0x41 XOR 0x6b gives 0x2a, and 0x2a XOR 0x6b
  // gives 0x41 again.
  for (size_t i = 0; i < text.size(); ++i) text[i] = static_cast<char>(text[i] ^ (units.get()[i % static_cast<size_t>(length)] & 0xff));
}

std::string Name() { return Platform::Current().AppId(); }

}  // namespace

using Manager = QXBaseTestModeDataManager;

void QXBaseTestModeData::Describe(Description& d) {
  d("_isTestModeEnabled", isTestModeEnabled);
  DescribeNumber(d, "_testModeTierType", testModeTierType);
  DescribeNumber(d, "_testModeForcedRegion", testModeForcedRegion);
}

Manager::QXBaseTestModeDataManager(bool isForcedModeOn) {
  LoadData();
  // This comes before the check below, so a forced mode keeps the stored backend and country. The
  // forced switch is also saved, and so outlasts this run.
  if (!data.isTestModeEnabled && isForcedModeOn) SetIsEnabled(true);
  if (data.isTestModeEnabled) return;
  SetTierType(QXBaseTestModeTierType::Production);
  SetForcedRegion(QXBaseTestModeForcedRegion::None);
}

void Manager::SetIsEnabled(bool on) { data.isTestModeEnabled = on, SaveData(); }
void Manager::SetTierType(QXBaseTestModeTierType tier) { data.testModeTierType = tier, SaveData(); }
void Manager::SetForcedRegion(QXBaseTestModeForcedRegion region) { data.testModeForcedRegion = region, SaveData(); }

void Manager::LoadData() {
  const std::string text = XORdecrypt(Preferences::GetText(XORencrypt(PrefsStoringKey, Name())), Name());
  std::string error;
  if (!text.empty()) FromText(data, text, "the stored test mode", error);  // defaults remain if the text can't be read
}

void Manager::SaveData() const {
  Preferences::Set(XORencrypt(PrefsStoringKey, Name()), XORencrypt(ToText(data), Name()));
  // Flushes after each change rather than leaving the write for later.
  Preferences::Flush();
}

std::string Manager::XORencrypt(const std::string& text, const std::string& key) {
  std::string bytes = text;
  Scramble(bytes, key);
  // Scrambled bytes can be zero or invalid as UTF-8. Base64 turns them into plain letters that can
  // be stored as text.
  const std::unique_ptr<gchar, void (*)(void*)> letters(g_base64_encode(reinterpret_cast<const guchar*>(bytes.data()), bytes.size()), &g_free);
  return letters.get();
}

std::string Manager::XORdecrypt(const std::string& text, const std::string& key) {
  gsize length = 0;
  const std::unique_ptr<guchar, void (*)(void*)> bytes(g_base64_decode(text.c_str(), &length), &g_free);
  // Uses the decoded length, because a zero byte in the scrambled data would otherwise end the
  // string early.
  std::string result(reinterpret_cast<const char*>(bytes.get()), length);
  Scramble(result, key);
  return result;
}

}  // namespace QX::Base
