/*
 * Declares a scheduler that holds coroutine sequences as Run records and resumes them in two
 * passes, an ordinary one and one at the end of the frame, both led through RunPhase.
 */
#pragma once

#include <cstdint>
#include <vector>

#include "engine/Ref.h"
#include "engine/StepSequence.h"

namespace engine {

class Component;

/// Keeps the running sequences and resumes them, in the order in which they were started.
class StepRunner {
public:
    ~StepRunner();

    unsigned Start(Component& owner, StepSequence sequence, unsigned parent = 0);
    bool IsRunning(unsigned id) const;
    void Stop(unsigned id);
    void StopOf(const Component& owner);

    void RunFrame() { RunPhase(false); }
    void RunEndOfFrame() { RunPhase(true); }

private:
    struct Run {
        // Takes over the coroutine frame. A StepSequence can be moved but not copied and destroys
        // its frame in its destructor, so deleting a Run also destroys the locals of a sequence
        // that is still suspended.
        explicit Run(StepSequence started) : sequence(std::move(started)) {}
        unsigned id = 0;
        unsigned parent = 0;
        Ref<Component> owner;
        StepSequence sequence;
        float remaining = 0;
        uint64_t since = 0;
        bool isResuming = false;
        bool isOver = false;
    };

    Run* Find(unsigned id) const;
    void RunPhase(bool isEndOfFrame);
    bool IsReady(Run& run, bool isEndOfFrame);
    void Resume(Run& run);
    void End(Run& run);
    uint64_t Stamp() const;

    std::vector<Run*> _runs;  // by id
    std::vector<Run*> _spare;
    unsigned _lastId = 0;
    bool _isInEndOfFrame = false;
};

}  // namespace engine
