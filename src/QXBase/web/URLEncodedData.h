#pragma once
#include <string>
#include <utility>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// A table of keys and values that can be written as form data: "name=Duck&colour=dark+red".
class URLEncodedData {
 public:
  using Table = std::vector<std::pair<std::string, std::string>>;
  virtual ~URLEncodedData() = default;
  void Set(const std::string& key, const std::string& value);
  bool TryGetValue(const std::string& key, std::string& value) const;
  /// Adds the keys and values of a form text. If the text is empty or malformed, clears the whole table and returns false.
  virtual bool Load(const std::string& data);
  void SetFromDictionary(Table table) { dictionary = std::move(table); }
  Table ToDictionary() const { return dictionary; }
  std::string ToString() const;

 private:
  Table dictionary;
};

/// Unlike the base class, accepts an empty text, which changes nothing.
class URLEncoder : public URLEncodedData {
 public:
  bool Load(const std::string& data) override { return data.empty() || URLEncodedData::Load(data); }
};

}  // namespace QX::Base
