#pragma once

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// A tool that does its work itself, without a ToolEnd: scissors, a comb, a syringe.
struct ITool {
  virtual ~ITool() = default;
  virtual bool IsAtWork() const { return false; }  ///< though nobody carries it
};

/// Whoever gets a tool takes it into a hand: nobody balances it on her head.
bool IsTool(const ItemDraggable& thing);
/// The tool doesn't stay on whom it was put to. Soon it is in her hand, or it lies beside her if none is free.
void PutAsideWhenDone(ActionAreaAttach& patient, ItemDraggable& tool);

}  // namespace QX::Vesk::Core
