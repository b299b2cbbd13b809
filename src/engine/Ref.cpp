#include "engine/Ref.h"

#include <vector>

namespace engine {

namespace {

struct LifeTable {
    std::vector<uint32_t> generations{0};  // slot 0 stands for owners without a life: always alive
    std::vector<uint32_t> freeSlots;
};

// Never torn down: objects with static storage may die after it otherwise.
LifeTable& Lives() {
    static LifeTable& table = *new LifeTable;
    return table;
}

}  // namespace

uint32_t* Living::_generations = Lives().generations.data();

Living::Living() {
    LifeTable& lives = Lives();
    if (lives.freeSlots.empty()) {
        _slot = static_cast<uint32_t>(lives.generations.size());
        lives.generations.push_back(0);
        _generations = lives.generations.data();
    } else {
        _slot = lives.freeSlots.back();
        lives.freeSlots.pop_back();
    }
}

Living::~Living() {
    ForgetReferences();
    Lives().freeSlots.push_back(_slot);
}

void Living::ForgetReferences() { ++_generations[_slot]; }

}  // namespace engine
