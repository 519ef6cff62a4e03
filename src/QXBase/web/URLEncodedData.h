#pragma once
#include <string>
#include <utility>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// Keys and values that are kept as form text: "name=Duck&colour=dark+red".
class URLEncodedData {
 public:
  using Table = std::vector<std::pair<std::string, std::string>>;
  virtual ~URLEncodedData() = default;
  void Set(const std::string& key, const std::string& value);
  bool TryGetValue(const std::string& key, std::string& value) const;
  /// Adds what the text holds. A text that isn't of that form empties the whole table; so does none at all.
  virtual bool Load(const std::string& data);
  void SetFromDictionary(Table table) { dictionary = std::move(table); }
  Table ToDictionary() const { return dictionary; }
  std::string ToString() const;

 private:
  Table dictionary;
};

/// Takes an empty text for an empty table.
class URLEncoder : public URLEncodedData {
 public:
  bool Load(const std::string& data) override { return data.empty() || URLEncodedData::Load(data); }
};

}  // namespace QX::Base
