import { useEffect, useReducer } from 'react';

type Effect = () => void;

/** Nothing when nothing changes, so that the screen isn't drawn again. */
type Answer<State> = undefined | { state: State; effect?: Effect };

/** Holds a state whose changes can have effects. An effect runs once the state that came with it is on the screen. */
function useFormReducer<State, Action>(
  transition: (state: State, action: Action) => Answer<State>,
  makeInitialState: () => State,
) {
  const [{ state, effects }, dispatch] = useReducer(
    (held: { state: State; effects: Effect[] }, action: Action) => {
      const answer = transition(held.state, action);
      if (!answer) return held;
      return {
        state: answer.state,
        effects: answer.effect ? [...held.effects, answer.effect] : held.effects,
      };
    },
    undefined,
    () => ({ state: makeInitialState(), effects: [] }),
  );
  useEffect(() => {
    // Emptied in place: that the effects have run changes nothing on the screen.
    for (const effect of effects.splice(0)) effect();
  }, [effects]);
  return [state, dispatch] as const;
}

export const FormReducer = { use: useFormReducer };
