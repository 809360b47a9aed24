/*
 * Checks both sides of the limits on a request's text: the application's own operations must pass,
 * and queries that could grow without bound must be refused. Both go through `problemsOf`, which
 * reduces the reader's answer to its messages, so an empty list means accepted. The real schema is
 * read once and shared by the tests.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { getIntrospectionQuery, Kind, parse, print, separateOperations } from 'graphql';
import { readDocument } from './documents';
import { readSchema } from './schema';

const schema = readSchema();
const problemsOf = (query: string) => readDocument(schema, query).errors?.map(({ message }) => message) ?? [];

test('the server takes every operation of the application', () => {
  const app = join(__dirname, '../../app');
  const definitions = readdirSync(app, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.graphql'))
    .flatMap((name) => parse(readFileSync(join(app, name), 'utf8')).definitions);
  // An operation may use fragments of other files, so each gets all of them, and
  // `separateOperations` keeps only those it needs. Otherwise validation would complain of unused
  // ones.
  const fragments = definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION);
  const problems = definitions
    .filter(({ kind }) => kind === Kind.OPERATION_DEFINITION)
    .flatMap((each) =>
      Object.entries(separateOperations({ kind: Kind.DOCUMENT, definitions: [each, ...fragments] })),
    )
    .flatMap(([name, document]) => problemsOf(print(document)).map((problem) => `${name}: ${problem}`));
  expect(problems).toEqual([]);
  expect(problemsOf(getIntrospectionQuery())).toEqual([]);
});

/**
 * Each fragment spreads the next one twice, so the text grows by a line while the selections
 * double: followed to the end, F0 alone would lead to about 2 to the power of 40.
 */
const doubling = Array.from(
  { length: 40 },
  (_, n) => `fragment F${n} on Query { ...F${n + 1} ...F${n + 1} }`,
);

// Fragments add no depth themselves. The one in itself ends because `groups` and `users` add two
// levels each round.
test.each([
  ['one name for two fields', '{ whoami { name name: email } }', /different fields/],
  ['deep nesting', `{ user(id: "1") { ${'groups { users { '.repeat(6)} id ${'} } '.repeat(6)} } }`, /nested/],
  [
    'a fragment in itself',
    '{ user(id: "1") { ...U } } fragment U on User { groups { users { ...U } } }',
    /nested/,
  ],
  ['fragments that double', `{ ...F0 } ${doubling.join(' ')}`, /too many/],
  ['brackets without end', '{ a '.repeat(100_000), /can’t be read|tokens/],
])('a query with %s is refused', (_, query, problem) => {
  expect(problemsOf(query)).toEqual([expect.stringMatching(problem)]);
});
