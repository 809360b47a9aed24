/*
 * Tests the pages of an offer and of a swap against a sample server, together with the cached
 * lists that other screens would show. Each test calls `open`, which seeds a trade and mounts the
 * page beside `Lists`, then presses a button and waits for the texts and for `lists` to follow.
 * `lists` is shared by the whole module and replaced on every render of `Lists`, so a value to
 * compare with has to be read before the press.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__ShiftOfferDetailsScreen } from '#/features/shift_requests/details/Nork__ShiftOfferDetailsScreen';
import { Nork__ShiftSwapDetailsScreen } from '#/features/shift_requests/details/Nork__ShiftSwapDetailsScreen';
import {
  ShiftRequestsNorkQuery,
  ShiftRequestVariables,
} from '#/features/shift_requests/ShiftRequestsListQuery';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { cancelTrade, type ShiftTrade } from '#server/rules/shiftTrades';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

type State = ShiftTrade['state'];

/**
 * Times count from now, so the shifts lie ahead whenever the tests run: 2000 hours are about 83
 * days.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/** The cached lists, as the screens under the page would show them. */
let lists:
  | { pending: string[]; count?: number; all: Record<string, string>; leosShifts: string[] }
  | undefined;

/**
 * Draws nothing. It only subscribes to the three queries, so that a change in the cache renders it
 * again and brings `lists` up to date.
 */
function Lists({ leoId }: { leoId: string }) {
  const pending = ShiftRequestsNorkQuery.use(ShiftRequestVariables.pending());
  const all = ShiftRequestsNorkQuery.use(ShiftRequestVariables.all());
  const shifts = ShiftsNorkQuery.use({ filter: { userIds: [leoId] }, first: 1000 });
  // Stays undefined until all three have loaded once, which is what `open` waits for. Without that
  // a test could take a count from a half loaded state.
  lists = [pending, all, shifts].some(({ initialLoading }) => initialLoading)
    ? undefined
    : {
        pending: pending.items.map(({ id }) => id),
        count: pending.result.data?.shiftRequests.totalCount,
        all: Object.fromEntries(all.items.map(({ id, state }) => [id, state])),
        leosShifts: shifts.items.map(({ id }) => id),
      };
  return null;
}

/** Emma gives a shift away. Walter hasn't answered, and Leo's request is in this state. */
async function open(kind: 'offer' | 'swap', as: PersonName, state: State, hasRival = false) {
  const company = createServer();
  const { db } = company;
  // The id is dropped so that the copies don't claim that of the model. State, assignee and times
  // are replaced in `addShift`, and the rest is carried over.
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  const { workspaceId } = model;
  const addShift = (who: PersonName, hours: number) =>
    db.Shift.add({
      ...model,
      state: 'CONFIRMED',
      assigneeId: person(db, who).id,
      startTime: inHours(hours),
      endTime: inHours(hours + 8),
    }).id;
  const shiftId = addShift('employee', 2000);
  const trade = db[kind === 'offer' ? 'ShiftOffer' : 'ShiftSwap'].add({
    workspaceId,
    shiftId,
    requesterId: person(db, 'employee').id,
    state,
  });
  // The first request stays pending whatever the trade's state is, and the second shares that
  // state; the inner `state` hides the parameter. The shifts come back in the same order, so the
  // second one is the contractor's.
  const [, leosShiftId] = (
    [
      ['withoutEmail', 'PENDING'],
      ['contractor', state],
    ] as const
  ).map(([who, state]) => {
    const request = { workspaceId, receiverId: person(db, who).id, approverId: null, state };
    // The shift is added for an offer too, though no request refers to it then. It starts 24 hours
    // after the traded one, which ends after eight, so the two don't overlap.
    const targetShiftId = addShift(who, 2024);
    if (kind === 'offer') db.ShiftOfferRequest.add({ ...request, shiftOfferId: trade.id });
    else db.ShiftSwapRequest.add({ ...request, shiftSwapId: trade.id, targetShiftId });
    return targetShiftId;
  });
  // The rival is an accepted offer of the very shift that the swap would take from the contractor.
  // Approving the swap leaves it nothing to give away.
  if (hasRival) {
    const requesterId = person(db, 'contractor').id;
    const { id } = db.ShiftOffer.add({ workspaceId, shiftId: leosShiftId!, requesterId, state: 'ACCEPTED' });
    const receiverId = person(db, 'withoutEmail').id;
    db.ShiftOfferRequest.add({
      workspaceId,
      shiftOfferId: id,
      receiverId,
      approverId: null,
      state: 'ACCEPTED',
    });
  }
  await mount(
    <>
      <Lists leoId={person(db, 'contractor').id} />
      {kind === 'offer' ? <Nork__ShiftOfferDetailsScreen /> : <Nork__ShiftSwapDetailsScreen />}
    </>,
    { as, company, params: { id: trade.id } },
  );
  await screen.findByText(`Emma Castillo would like to ${kind} this shift`);
  // The page can be ready before the lists are, so both are awaited.
  await waitFor(() => expect(lists).toBeDefined());
  return { company, db, trade, shiftId, leosShiftId };
}

// Agrees to every confirmation at once by calling the handler of the first button, so the
// confirming button has to come first in the alert.
beforeEach(() => {
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(() => jest.restoreAllMocks());

test.each(['offer', 'swap'] as const)('an approved %s changes hands in the lists', async (kind) => {
  const { trade, shiftId, leosShiftId } = await open(kind, 'manager', 'ACCEPTED');
  // Kept as a number, because `lists` is replaced as soon as the approval arrives.
  const count = lists?.count ?? 0;
  expect(lists?.pending).toContain(trade.id);

  await press('Approve');
  await screen.findByText(/offer approved$/);
  // This is the one wait for the lists; the checks below it read them as they are by then.
  await waitFor(() => expect(lists?.all[trade.id]).toBe('APPROVED'));
  expect(lists?.pending).not.toContain(trade.id);
  expect(lists?.count).toBe(count - 1);
  expect(lists?.leosShifts).toContain(shiftId);
  // An offer only adds a shift, so the contractor keeps the own one. A swap hands it over, so it
  // has to be gone.
  expect(lists?.leosShifts.includes(leosShiftId!)).toBe(kind === 'offer');
  expect(screen.queryByText(/^Approve$|Not accepted yet|^Waiting for/)).toBeNull();
});

test('an approval also takes the requests that it closes out of the count', async () => {
  await open('swap', 'manager', 'ACCEPTED', true);
  const count = lists?.count ?? 0;
  await press('Approve');
  // One for the swap and one for the rival offer, so a count of 7 would become 5.
  await waitFor(() => expect(lists?.count).toBe(count - 2));
});

test.each(['offer', 'swap'] as const)('an accepted %s waits for a manager', async (kind) => {
  const { company, trade } = await open(kind, 'contractor', 'PENDING');
  const operation = kind === 'offer' ? 'AcceptShiftOfferRequestMutation' : 'AcceptShiftSwapRequestMutation';
  // Makes the first press fail. The second has to get through, which shows that the button still
  // works after an error.
  company.faults.add({ operation, kind: 'drop' });
  await press('Accept');
  await screen.findByText(/Check your internet connection/);

  await press('Accept');
  await screen.findByText(/offer accepted$/);
  await waitFor(() => expect(lists?.all[trade.id]).toBe('ACCEPTED'));
  // The contractor has answered and may not approve, so no button is left. The menu is missing as
  // well, since it belongs to the requester.
  expect(screen.queryByText(/^(Accept|Approve)$/)).toBeNull();
  expect(screen.queryByLabelText('More options')).toBeNull();
});

test('an offer that was withdrawn meanwhile says so, and leaves the pending ones', async () => {
  const { company, trade } = await open('offer', 'contractor', 'PENDING');
  // Cancels on the server behind the app's back, so the page still offers to accept.
  cancelTrade(company.in(trade.workspaceId!), trade);
  await press('Accept');
  await screen.findByText('This request was withdrawn');
  await waitFor(() => expect(screen.getAllByText('Canceled')).toHaveLength(3));
  await waitFor(() => expect(lists?.pending).not.toContain(trade.id));
});

// A trade that still runs can be canceled and stays listed as such. One that was refused or
// rejected can be deleted, and looking up its id in `all` then gives undefined.
test.each([
  ['offer', 'PENDING', 'Cancel Shift Offer', 'Shift offer canceled', 'CANCELED'],
  ['swap', 'ACCEPTED', 'Cancel Shift Swap Offer', 'Shift swap offer canceled', 'CANCELED'],
  ['offer', 'REFUSED', 'Delete Shift Offer', 'Shift offer deleted', undefined],
  ['swap', 'REJECTED', 'Delete Shift Swap Offer', 'Shift swap offer deleted', undefined],
] as const)('the requester’s menu of an own %s that is %s', async (kind, state, item, banner, listedAs) => {
  const { trade } = await open(kind, 'employee', state);
  fireEvent.press(screen.getByLabelText('More options'));
  // Canceling and deleting exclude each other, so exactly one item may show.
  expect(await screen.findAllByText(/^(Cancel|Delete) Shift/)).toHaveLength(1);
  await press(item);
  await screen.findByText(banner);
  await waitFor(() => expect(lists?.all[trade.id]).toBe(listedAs));
});
