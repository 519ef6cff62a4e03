/*
 * Runs the trials in `All` one after another under the play script command "putbacks", with one
 * step of a trial per call of the deed, and tells each trial's report as soon as it ends.
 */
#include "devtools/Trials.h"

#include <functional>
#include <memory>

#include "devtools/GiftTrial.h"
#include "devtools/PutBackCheck.h"
#include "devtools/SeenTrial.h"
#include "devtools/StoreyTrial.h"
#include "devtools/TakenTrial.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"

namespace QX::Vesk::Core {
namespace {

using Begin = std::function<std::unique_ptr<Trial>()>;
template <class T> std::unique_ptr<Trial> MakeTrial() { return std::make_unique<T>(); }

/// Tests that leave more disorder in the place come later.
const std::vector<Begin> All = {MakeTrial<TakenTrial>, MakeTrial<GiftTrial>, MakeTrial<PutBackCheck>, MakeTrial<SeenTrial>, MakeTrial<StoreyTrial>};

}  // namespace

void Trials::AddToScripts() {
  Script::AddCommand("putbacks", [](ScriptWords&) -> ScriptDeed {
    return [trial = std::shared_ptr<Trial>(), next = size_t(0)]() mutable {
      // A trial is made only when its turn comes, since TakenTrial and StoreyTrial list the
      // place's contents in their constructors.
      if (!trial) trial = All[next++]();
      if (!trial->Step()) return false;
      for (auto& line : trial->Report()) Script::Tell(line);
      trial = nullptr;
      return next == All.size();
    };
  });
}

}  // namespace QX::Vesk::Core
