#include "engine/objects/Registry.h"
#include "game/content/Ostrel/School/SaveRecords.h"
#include "game/content/Ostrel/School/SchoolThings.h"

namespace QX::Vesk::Ostrel {

void RegisterSchool() {
  Registry::Add<SchoolExamPaper, SchoolExamPaperArea, SchoolPenItem, SchoolWorldGlobe, ExamPaperSaveData>();
}

}  // namespace QX::Vesk::Ostrel
