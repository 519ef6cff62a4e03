/*
 * Encodes and decodes texts byte by byte for addresses and forms, and judges which addresses may
 * receive tokens. The three encoders share Escape and differ in the characters that they let it
 * keep.
 */
#include "QXBase/web/UrlText.h"

#include <charconv>

namespace QX::Base {
namespace {

std::string Escape(std::string_view text, std::string_view keep) {
  static constexpr char digits[] = "0123456789ABCDEF";
  std::string escaped;
  for (const unsigned char c : text) {
    const bool plain = (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') || keep.find(char(c)) != keep.npos;
    if (plain) escaped += char(c);
    else escaped.append({'%', digits[c >> 4], digits[c & 15]});
  }
  return escaped;
}

}  // namespace

std::string EscapeData(std::string_view text) { return Escape(text, "-_.~"); }
std::string EscapeAddress(std::string_view text) { return Escape(text, "-_.~!*'();:@&=+$,/?#[]"); }

std::string FormEncoded(std::string_view text) {
  // Spaces are kept here so that the loop can turn them into "+". A real "+" is "%2B" by then: "a
  // b+c" gives "a+b%2Bc".
  std::string encoded = Escape(text, "-_.!*() ");
  for (char& c : encoded) if (c == ' ') c = '+';
  return encoded;
}

std::string FormDecoded(std::string_view text) {
  std::string decoded;
  for (size_t i = 0; i < text.size(); ++i) {
    unsigned char byte = 0;
    const char* digits = text.data() + i + 1;
    // Both characters must be hexadecimal: "%41" gives "A", but "%4G" stays, as reading ends after
    // the 4.
    if (text[i] == '%' && i + 2 < text.size() && std::from_chars(digits, digits + 2, byte, 16).ptr == digits + 2) {
      decoded += char(byte);
      i += 2;
    } else {
      decoded += text[i] == '+' ? ' ' : text[i];
    }
  }
  return decoded;
}

bool IsSafeForTokens(std::string_view address) {
  constexpr std::string_view plain = "http://";
  if (!address.starts_with(plain)) return address.starts_with("https://");
  address.remove_prefix(plain.size());
  address = address.substr(0, address.find_first_of("/?#\\"));
  // Drops the port: "localhost:8080" gives "localhost". The "@" is looked for in the longer text,
  // since what stands before it is a user name and not the host.
  const std::string_view host = address.substr(0, address.find(':'));
  return address.find('@') == address.npos && (host == "127.0.0.1" || host == "localhost");
}

}  // namespace QX::Base
