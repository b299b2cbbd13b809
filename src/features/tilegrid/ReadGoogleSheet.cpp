/*
 * Fetches a table over HTTP, spread over frames, and hands it to the level editor as one text. The
 * address comes from an authored file, and CellsOf turns the answer into code names with their row
 * and column counts. An empty host or a failed request ends the sequence with a log entry, before
 * the grid is touched.
 */
#include "features/tilegrid/ReadGoogleSheet.h"

#include "core/Authored.h"
#include "features/tilegrid/LevelEditor.h"
#include "services/HttpRequest.h"

namespace game {

namespace {

struct SheetAddress {
    std::string Host;  ///< with "https://"
    std::string SheetID;
    std::string SheetName;
    std::string API_Key;
    FIELDS(Host, SheetID, SheetName, API_Key)

    std::string Url() const {
        return Host + "/v4/spreadsheets/" + SheetID + "/values/" + SheetName + "?alt=json&key=" + API_Key;
    }
};

}  // namespace

// Rows [a, b] and [c, d] become "a/b/c/d" with 2 rows and 2 columns. The column count is that of
// the first row, and the text doesn't mark where rows end, so all rows need the same length for
// the tiles to line up.
ReadGoogleSheet::Cells ReadGoogleSheet::CellsOf(const std::string& answer) {
    const auto values = engine::Json::parse(answer).at("values");
    Cells cells{"", static_cast<int>(values.size()), static_cast<int>(values.at(0).size())};
    for (const auto& row : values)
        for (const auto& cell : row) cells.SheetData += cell.get<std::string>() + "/";
    // Drops the separator after the last cell.
    if (!cells.SheetData.empty()) cells.SheetData.pop_back();
    return cells;
}

StepSequence ReadGoogleSheet::ObtainSheetData() {
    const auto address = ReadAuthored<SheetAddress>("tilegrid/sheet.json");
    if (address.Host.empty()) {
        Log(LogKind::Info, "assets/tilegrid/sheet.json names no spreadsheet");
        co_return;
    }
    services::HttpRequest request(address.Url());
    while (request.Step()) co_await NextFrame();
    if (const std::string error = request.Error(); !error.empty()) {
        LogError("ERROR: " + error);
        co_return;
    }
    const Cells cells = CellsOf(request.Response());
    Log(LogKind::Info, std::to_string(cells.rows) + " rows, " + std::to_string(cells.columns) + " columns");
    Editor->SetLevelByGoogleSheet(cells.SheetData, cells.rows, cells.columns);
}

}  // namespace game
