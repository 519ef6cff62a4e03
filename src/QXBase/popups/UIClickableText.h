#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

/// A text in which `<a href=name>some words</a>` can be tapped. A name is taken as it stands and holds neither
/// spaces nor ">"; what looks like a link and is none is shown as written.
class UIClickableText : public Label {
  DESCRIBED(UIClickableText, Label, "QX.Base.UIClickableText")
 public:
  struct HrefInfo {
    std::string name;
    std::vector<Rect> boxes;     ///< one a line, in the text's own coordinates
  };
  Color hyperlinkColor = White;
  bool boldHyperlinks = false;
  Event<std::string> OnLinkClicked;  ///< the link's name

  const std::string& Text() const { return written; }
  void SetText(std::string to);
  void ReEnable() { SetText(written.empty() ? text : written); }  ///< after a change of the colour; also before it wakes
  std::vector<HrefInfo> Links() const;

  void Awake() override;
  void OnPointerClick(const PointerData& p) override;

 private:
  void Rebuild();
  std::string written;             // by the author; the label's own text is made from it
  std::vector<std::string> names;  // of the links, in their order
};

}  // namespace QX::Base
