/*
 * Samples the details of a shift and of a client in many states. `row` takes a test on shifts and
 * looks for a match when the params are built, so a sample names the kind of shift it needs and
 * not an id.
 */
import type { Shift } from '#server/records';
import type { PersonName } from '#server/sample/people';
import type { SampleScreen, Step } from '#server/sample/screens';

/**
 * Narrows the union to the member for this route; `Data` is then the type of the argument that its
 * `params` takes.
 */
type Row = Extract<SampleScreen, { route: 'SHIFT_DETAILS_SCREEN' }>;
type Data = Parameters<Row['params']>[0];

const row = (
  as: PersonName,
  state: string,
  isIt: (shift: Shift, data: Data) => unknown,
  steps?: Step[],
): Row => ({
  route: 'SHIFT_DETAILS_SCREEN',
  as,
  state,
  steps,
  // The tests may return a record, an id or a boolean, and `!!` turns the result into the boolean
  // for the search.
  params: (data) => ({ id: data.idOf(data.db.Shift.find((shift) => !!isIt(shift, data))) }),
});

const own = (shift: Shift, { me }: Data) => shift.assigneeId === me.id;
/**
 * Returns the request that was found; a shift counts as soon as it has a rejected one.
 */
const asked = ({ id }: Shift, { db }: Data) => db.ShiftClaimRequest.find({ shiftId: id, state: 'REJECTED' });
const more = 'accessibility.more_options';

export const screens: SampleScreen[] = [
  row('employee', 'to confirm', (shift, data) => own(shift, data) && shift.state === 'ASSIGNED'),
  row('employee', 'until closing', (shift, data) => own(shift, data) && shift.endType === 'CLOSE'),
  row('employee', 'with a client', (shift) => shift.clientId),
  row('employee', 'open', asked),
  row('owner', 'claim requests', asked),
  row('owner', 'finished', (shift) => shift.state === 'FINISHED'),
  row('manager', 'late', (shift) => shift.state === 'LATE'),
  row('manager', 'publishing', (shift) => shift.state === 'DRAFT', ['shift_details_screen.publish_shift']),
  row('owner', 'menu open', (shift) => shift.recurrenceId, [more]),
  row('owner', 'deleting a series', (shift) => shift.recurrenceId, [
    more,
    'shift_details_screen.delete_menu_item',
  ]),
  { route: 'SHIFT_DETAILS_SCREEN', as: 'employee', state: 'deleted', params: () => ({ id: 'gone' }) },
  {
    route: 'CLIENT_DETAILS_SCREEN',
    as: 'employee',
    params: ({ db, idOf }) => ({ clientId: idOf(db.Client.list()[0]) }),
  },
  {
    route: 'CLIENT_DETAILS_SCREEN',
    as: 'manager',
    state: 'first note',
    // Adds a client on the spot, so that there are no notes yet and the step leads to writing the
    // first.
    params: ({ db }) => ({ clientId: db.Client.add({ name: 'Bayside Rowing' }).id }),
    steps: ['client_details_screen.notes.button'],
  },
];
