/*
 * Keeps keys and values in a list and turns them into form text and back. Load cuts a text at each
 * "&" and passes the parts to Set, so a repeated key replaces the earlier value. Only values are
 * encoded and decoded; keys are stored and written as they are.
 */
#include "QXBase/web/URLEncodedData.h"

#include <algorithm>

#include "QXBase/web/UrlText.h"
#include "engine/data/Log.h"

namespace QX::Base {

void URLEncodedData::Set(const std::string& key, const std::string& value) {
  const auto entry = std::ranges::find(dictionary, key, &Table::value_type::first);
  if (entry != dictionary.end()) entry->second = value;
  else dictionary.emplace_back(key, value);
}

bool URLEncodedData::TryGetValue(const std::string& key, std::string& value) const {
  const auto entry = std::ranges::find(dictionary, key, &Table::value_type::first);
  if (entry == dictionary.end()) return false;
  value = entry->second;
  return true;
}

bool URLEncodedData::Load(const std::string& data) {
  // Runs once more at the very end, so an empty text, or one that ends in "&", gives an empty
  // part, which counts as malformed.
  for (size_t from = 0; from <= data.size();) {
    const auto to = std::min(data.find('&', from), data.size());
    const std::string part = data.substr(from, to - from);
    const auto equals = part.find('=');
    if (equals == 0 || equals == part.npos || part.find('=', equals + 1) != part.npos) {
      Log::Error("Url encoded data malformed @ " + part);
      dictionary.clear();
      return false;
    }
    Set(part.substr(0, equals), FormDecoded(part.substr(equals + 1)));
    from = to + 1;
  }
  return true;
}

std::string URLEncodedData::ToString() const {
  std::string text;
  for (auto& [key, value] : dictionary) text += (text.empty() ? "" : "&") + key + "=" + FormEncoded(value);
  return text;
}

}  // namespace QX::Base
