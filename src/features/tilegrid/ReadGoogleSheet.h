#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

class LevelEditor;

/// Fetches a grid level from a table in a spreadsheet service. assets/tilegrid/sheet.json says where it is.
class ReadGoogleSheet : public Component {
public:
    struct Cells {
        std::string SheetData;  ///< code names with "/" between them
        int rows = 0, columns = 0;
    };

    Ref<LevelEditor> Editor;

    void ReadSheet() { StartSteps(ObtainSheetData()); }
    /// Throws when the answer holds no table.
    static Cells CellsOf(const std::string& answer);

private:
    StepSequence ObtainSheetData();
};

}  // namespace game
