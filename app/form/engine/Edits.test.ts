/*
 * Checks how one person's changes are put into a record that somebody else has changed meanwhile.
 * Each row of the table starts from the same `team`, applies two sets of changes to it, and names
 * the fields that should be sent. One test body merges them and then takes the difference from the
 * stored record.
 */
import { type EditRules, Edits } from '#/form/engine/Edits';

type Member = { id?: string; name: string; role?: string };
type Team = {
  name: string;
  since?: Date;
  address?: string;
  latitude?: number;
  members: readonly Member[];
};

/**
 * Ids equal names here, so a member without an id is still identified in the same way, by the
 * name.
 */
const [ann, bea, cem, dan] = ['Ann', 'Bea', 'Cem', 'Dan'].map((name) => ({ id: name, name })) as [
  Member,
  Member,
  Member,
  Member,
];
const team: Team = {
  name: 'Bar',
  since: new Date('2026-01-01'),
  address: 'Pier 1',
  latitude: 1,
  members: [ann, bea],
};
/**
 * An entry without an id falls back to its name, which lets an unsaved Eve match the stored one.
 * Address and latitude count as one change.
 */
const rules: EditRules<Team> = {
  lists: { members: ({ id, name }) => id ?? name },
  together: [['address', 'latitude']],
};

// The columns are the title, my changes, their changes and what is sent. In the address row only
// latitude 2 is mine, yet my old "Pier 1" goes along, so that it does not end up beside "Pier 3".
test.each<[string, Partial<Team>, Partial<Team>, Partial<Team>]>([
  ['nothing', {}, { name: 'Pub', since: new Date('2026-02-02') }, {}],
  ['another field', { name: 'Inn' }, { since: undefined }, { name: 'Inn' }],
  ['the same field', { name: 'Inn' }, { name: 'Pub' }, { name: 'Inn' }],
  ['what they have changed too', { name: 'Pub' }, { name: 'Pub' }, {}],
  [
    'half of what goes together',
    { latitude: 2 },
    { address: 'Pier 3', latitude: 3 },
    { address: 'Pier 1', latitude: 2 },
  ],
  [
    'an added member',
    { members: [ann, bea, cem] },
    { members: [ann, bea, dan] },
    { members: [ann, bea, dan, cem] },
  ],
  ['a removed member', { members: [bea] }, { members: [ann, bea, dan] }, { members: [bea, dan] }],
  ['a member whom they removed', { members: [{ ...ann, role: 'lead' }, bea] }, { members: [bea] }, {}],
  [
    'a part of a member',
    { members: [{ ...ann, role: 'lead' }, bea] },
    { members: [{ ...ann, name: 'Anne' }, bea] },
    { members: [{ id: 'Ann', name: 'Anne', role: 'lead' }, bea] },
  ],
  [
    'a member who is stored by now',
    { members: [ann, bea, { name: 'Eve', role: 'lead' }] },
    { members: [ann, bea, cem, { name: 'Eve', role: 'help' }] },
    { members: [ann, bea, cem, { name: 'Eve', role: 'lead' }] },
  ],
])('a change of %s goes into the newer record', (_, mine, theirs, sent) => {
  const stored = { ...team, ...theirs };
  const merged = Edits.merge(team, { ...team, ...mine }, stored, rules);
  expect(merged).toEqual({ ...stored, ...sent });
  // Where both chose "Pub" the merged record equals the stored one, so nothing is left to send.
  expect(Edits.difference(stored, merged, rules)).toEqual(sent);
});
