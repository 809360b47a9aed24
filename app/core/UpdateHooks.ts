import { type EffectCallback, useEffect, useRef } from 'react';

type Inputs = readonly [first: unknown, second?: unknown, third?: unknown];

/** Runs when an input changes, not when the caller first shows. */
function useDidUpdateEffect(effect: EffectCallback, [first, second, third]: Inputs) {
  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the effect follows
  useEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
  }, [first, second, third]);
}

export const UpdateHooks = {
  useDidUpdateEffect1: (effect: EffectCallback, inputs: readonly [unknown]) =>
    useDidUpdateEffect(effect, inputs),
  useDidUpdateEffect2: (effect: EffectCallback, inputs: readonly [unknown, unknown]) =>
    useDidUpdateEffect(effect, inputs),
  useDidUpdateEffect3: (effect: EffectCallback, inputs: readonly [unknown, unknown, unknown]) =>
    useDidUpdateEffect(effect, inputs),
};
