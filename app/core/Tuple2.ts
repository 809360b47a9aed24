/** Functions on pairs. */
export const Tuple2 = {
  create: <A, B>(a: A, b: B): [A, B] => [a, b],
  first: <A>(a: A, _b: unknown): A => a,
  second: <B>(_a: unknown, b: B): B => b,
  // Like the other maps, gives a new pair and leaves the given one as it was.
  mapFirst: <A, B, C>(f: (a: A) => C, [a, b]: [A, B]): [C, B] => [f(a), b],
  mapSecond: <A, B, C>(f: (b: B) => C, [a, b]: [A, B]): [A, C] => [a, f(b)],
  mapEach: <A, B, C, D>(f: (a: A) => C, g: (b: B) => D, [a, b]: [A, B]): [C, D] => [f(a), g(b)],
  mapAll: <A, B>(f: (a: A) => B, [a, b]: [A, A]): [B, B] => [f(a), f(b)],
  swap: <A, B>([a, b]: [A, B]): [B, A] => [b, a],
  // Takes everything at once: `curry(f, 1, 2)` gives the result of `f([1, 2])`, not a function
  // that waits for more.
  curry: <A, B, C>(f: (pair: [A, B]) => C, a: A, b: B): C => f([a, b]),
  uncurry: <A, B, C>(f: (a: A, b: B) => C, [a, b]: [A, B]): C => f(a, b),
  toList: <A>([a, b]: [A, A]): A[] => [a, b],
};
