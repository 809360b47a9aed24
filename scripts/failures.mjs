const clip = (text, head, tail) =>
  text.length > head + tail ? `${text.slice(0, head)}\n    […]\n${text.slice(-tail)}` : text;

/** What is worth reading of a failed check's output: each failed test with its message and its place, and the totals. */
export function failuresIn(output) {
  // Jest and Playwright both repeat their failures at the end, without what the tests have logged.
  const start = output.search(/^(Summary of all failing tests| {2}1\) )/m);
  if (start < 0) return clip(output, 5000, 15_000);
  const failures = output.slice(start).split(/^(?= {2}● | {2}\d+\) |FAIL |Test Suites:| {2}\d+ failed)/m);
  return clip(failures.map((failure) => clip(failure, 1500, 2000)).join(''), 40_000, 5000);
}
