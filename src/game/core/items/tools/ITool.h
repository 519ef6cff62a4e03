#pragma once

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// A thing that does something to friends and pets by itself: scissors, a comb, a syringe. Its CareEnd tells it to whom.
struct ITool {
  virtual ~ITool() = default;
  virtual void Touch(ItemDraggable& /*who*/) {}    ///< it has come to her, and may only pass: what it sounds and looks like
  virtual void Treat(ItemDraggable& /*who*/) {}    ///< each step in which the child means her: what lasts
  virtual void Leave() {}                          ///< nobody is there any more
  virtual bool IsAtWork() const { return false; }  ///< though nobody carries it
};

/// Whoever gets a tool takes it into a hand: nobody balances it on her head.
bool IsTool(const ItemDraggable& thing);
/// The tool doesn't stay on whom it was put to. Soon it is in her hand, or it lies beside her if none is free.
void PutAsideWhenDone(ActionAreaAttach& patient, ItemDraggable& tool);

}  // namespace QX::Vesk::Core
