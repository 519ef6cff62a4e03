#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

/// A label with links that can be tapped: `<a href=name>some words</a>`. The name can't contain spaces or ">"; quotes are part of
/// it. Links with mistakes are shown as plain text.
class UIClickableText : public Label {
  DESCRIBED(UIClickableText, Label, "QX.Base.UIClickableText")
 public:
  struct HrefInfo {
    std::string name;
    std::vector<Rect> boxes;     ///< one rectangle for each line, in the label's own coordinates
  };
  Color hyperlinkColor = White;
  bool boldHyperlinks = false;
  Event<std::string> OnLinkClicked;  ///< raised with the link's name

  const std::string& Text() const { return written; }
  void SetText(std::string to);
  /// Updates the text after a change of the links' look. Works before Awake, too.
  void ReEnable() { SetText(written.empty() ? text : written); }
  std::vector<HrefInfo> Links() const;

  void Awake() override;
  void OnPointerClick(const PointerData& p) override;

 private:
  void Rebuild();
  std::string written;             // the text with its links, as it was set; `text` is made from it
  std::vector<std::string> names;  // names of the links, in the order of the text
};

}  // namespace QX::Base
