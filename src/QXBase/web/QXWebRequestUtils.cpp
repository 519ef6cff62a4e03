/*
 * Reads and changes the query of web addresses, and writes tables as JSON. Split cuts an address
 * into path, query and fragment. GetUrlParameters decodes the query into pairs, and
 * AddParametersToUrl merges them with new ones and joins the pieces again, with the fragment at
 * the end.
 */
#include "QXBase/web/QXWebRequestUtils.h"

#include <algorithm>

#include "QXBase/web/UrlText.h"

namespace QX::Base {
namespace {

struct Address {
  std::string path, query, fragment;  // `query` doesn't include the "?", but `fragment` includes the "#"
};

Address Split(const std::string& url) {
  Address a;
  // Only addresses with "://" have their fragment cut off. In "a?b#c", the query is "b#c".
  const bool absolute = url.find("://") != std::string::npos;
  const auto hash = absolute ? std::min(url.find('#'), url.size()) : url.size();
  // A "?" after the "#" belongs to the fragment, so min ignores it. It also covers an address
  // without a "?".
  const auto question = std::min(url.find('?'), hash);
  a.path = url.substr(0, question);
  if (question < hash) a.query = url.substr(question + 1, hash - question - 1);
  a.fragment = url.substr(hash);
  return a;
}

bool Has(const UrlParameters& in, const std::string& key) {
  return std::ranges::any_of(in, [&](auto& p) { return p.first == key; });
}

}  // namespace

UrlParameters QXWebRequestUtils::GetUrlParameters(const std::string& url) {
  std::string query = Split(url).query;
  // Further question marks are dropped, so "x?a=1?2" gives a the value "12".
  std::erase(query, '?');
  UrlParameters found;
  for (size_t from = 0; from < query.size();) {
    const auto to = std::min(query.find('&', from), query.size());
    const std::string part = query.substr(from, to - from);
    from = to + 1;
    if (part.empty()) continue;
    const auto equals = std::min(part.find('='), part.size());
    const std::string key = FormDecoded(part.substr(0, equals));
    // The first of several equal keys wins: "a=1&a=2" gives 1. A part without "=" gets an empty
    // value.
    if (!Has(found, key)) found.emplace_back(key, equals < part.size() ? FormDecoded(part.substr(equals + 1)) : "");
  }
  return found;
}

std::string QXWebRequestUtils::AddParametersToUrl(const std::string& url, const UrlParameters& parameters) {
  if (url.empty() || parameters.empty()) return url;
  UrlParameters all = parameters;
  // New values replace old ones and come first: adding b=3 to "x?a=1&b=2" gives "x?b=3&a=1".
  for (auto& old : GetUrlParameters(url)) if (!Has(all, old.first)) all.push_back(old);
  std::string query;
  for (auto& [key, value] : all) query += (query.empty() ? "" : "&") + key + "=" + (key == "q" ? value : EscapeData(value));
  const Address a = Split(url);
  return a.path + "?" + query + a.fragment;
}

std::string QXWebRequestUtils::DictionaryToJSONString(const std::vector<std::pair<std::string, Json>>& table) {
  Json object = Json::Object();
  // A null value is written as an empty string, so its key stays in the object.
  for (auto& [key, value] : table) object.Set(key, value.IsNull() ? Json("") : value);
  return object.Write(-1);
}

}  // namespace QX::Base
