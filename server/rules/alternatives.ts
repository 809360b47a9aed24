/** A filter that may hold further ones: a record passes by the filter's own fields, or by any of those. */
export function alternatives<Filter extends { _or?: readonly Filter[] | null }, T>(
  filter: Filter,
  test: (filter: Filter) => (record: T) => boolean,
): (record: T) => boolean {
  const { _or, ...own } = filter;
  const hasOwn = Object.values(own).some((value) => value !== undefined && value !== null);
  const tests = (_or ?? []).map((each) => alternatives(each, test));
  if (hasOwn || tests.length === 0) tests.push(test(filter));
  return (record) => tests.some((passes) => passes(record));
}
