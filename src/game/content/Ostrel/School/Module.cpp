/*
 * Adds the school's things, areas and components to the engine's registry, together with the save
 * records for exam papers and plaster figures. The two calls differ only in the types that they
 * list.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/School/Hopscotch.h"
#include "game/content/Ostrel/School/Paints.h"
#include "game/content/Ostrel/School/Plaster.h"
#include "game/content/Ostrel/School/SaveRecords.h"
#include "game/content/Ostrel/School/SchoolDeskTop.h"
#include "game/content/Ostrel/School/SchoolThings.h"

namespace QX::Vesk::Ostrel {

void RegisterSchool() {
  Registry::Add<SchoolExamPaper, SchoolExamPaperArea, SchoolPenItem, SchoolWorldGlobe, ExamPaperSaveData>();
  Registry::Add<SchoolPaint, SchoolPaintArea, SchoolPlaster, PlasterSaveData, Hopscotch, SchoolDeskTop>();
}

}  // namespace QX::Vesk::Ostrel
