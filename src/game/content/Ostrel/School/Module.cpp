#include "engine/objects/Registry.h"
#include "game/content/Ostrel/School/SaveRecords.h"

namespace QX::Vesk::Ostrel {

void RegisterSchool() { Registry::Add<ExamPaperSaveData>(); }

}  // namespace QX::Vesk::Ostrel
