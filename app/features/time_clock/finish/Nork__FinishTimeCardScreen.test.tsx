/*
 * Runs the finish screen against a sample company and checks both what the person sees and what
 * the database holds afterwards. The table compares the summary with the timesheet made from the
 * same punches. The other tests cover a refusal, an answer that comes after the screen has gone,
 * and people or punches for which the button stays disabled.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { Nork__FinishTimeCardScreen } from '#/features/time_clock/finish/Nork__FinishTimeCardScreen';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { alert } from '#/platform/alert';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { PersonName } from '#server/sample/people';

type Options = Parameters<typeof clockedShift>[0];

/**
 * Waiting for 'Total' makes sure that card and shift have loaded, so the tests can press at once.
 */
async function open(options: Options, as: PersonName = 'employee') {
  const made = clockedShift(options);
  await mount(<Nork__FinishTimeCardScreen />, { as, company: made.company, params: { id: made.card.id } });
  await screen.findByText('Total');
  return made;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Each alert is answered at once with its first button, so a warning does not stop the finish,
  // and the calls can be counted later.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(() => jest.restoreAllMocks());

const deducting = { settings: { autoDeductUnpaidBreaks: true } };

// Plain numbers are seconds before now, in pairs of in and out. 14,460 to 60 is 14,400 seconds,
// exactly 4h; one second more brings the 30 minutes off, leaving 3h 30m 1s. Two stretches of 450
// seconds give 15m, which rounding each by itself would miss. The Berlin night runs from 22:00 to
// 06:00 on the clock, yet lasts 7 hours.
test.each<[string, Options, texts: (string | RegExp)[], minutes: number | undefined, breaks: number[]]>([
  ['four hours are not deducted from', { ...deducting, punches: [14_460, 60] }, ['4h'], 240, []],
  [
    'a second more is',
    { ...deducting, punches: [14_461, 60] },
    ['3h 30m 1s', '30m', /Auto deducted/],
    210,
    [30],
  ],
  [
    'a clocked break is not deducted again',
    { ...deducting, punches: [20_000, 11_000, 9800, 800] },
    ['5h', '20m'],
    300,
    [20],
  ],
  ['the seconds of two stretches add up', { punches: [1020, 570, 510, 60] }, ['15m', '1m'], 15, [1]],
  [
    'too short for a timesheet',
    { punches: [959, 60], unscheduled: true },
    ['14m 59s', 'UNSCHEDULED SHIFT'],
    undefined,
    [],
  ],
  [
    'a night in which the clocks go forward',
    {
      shift: { timezone: 'Europe/Berlin' },
      punches: ['2025-03-29T21:00:00.000Z', '2025-03-30T04:00:00.000Z'],
    },
    ['7h', /^(10:00 PM|22:00)$/, /^06:00/, /29 March 2025/],
    420,
    [],
  ],
])('the summary agrees with the timesheet: %s', async (_, options, texts, minutes, breaks) => {
  const { db, card } = await open(options);
  for (const text of texts) expect(screen.getAllByText(text)).not.toEqual([]);
  await press('Finish');
  await waitFor(() => expect(db.TimeCard.get(card.id)?.state).toBe('FINISHED'));
  const timesheet = db.Timesheet.find({ referenceObjectId: card.id });
  expect(timesheet?.totalDuration).toBe(minutes);
  expect(timesheet?.breaks.map(({ duration }) => duration) ?? []).toEqual(breaks);
  const warnings = jest.mocked(alert.show).mock.calls.map(([, message]) => message);
  // A row without minutes expects no timesheet and exactly one warning; a row with minutes expects
  // no alert at all.
  expect(warnings).toEqual(minutes ? [] : [expect.stringContaining('shorter than the minimum')]);
});

test('a refused finish is explained, and can be tried again', async () => {
  const { company, db, card } = await open({ punches: [3600, 60] });
  company.faults.add({
    operation: 'SyncTimeCardPunchesMutation',
    kind: 'refuse',
    type: 'invalid_transition',
  });
  await press('Finish');
  await screen.findByText('Please clock out again before finishing this shift');
  // The message can show before the button is ready again, and a press on a disabled button would
  // do nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finish' })).toBeEnabled());
  await press('Finish');
  await waitFor(() => expect(db.TimeCard.get(card.id)?.state).toBe('FINISHED'));
});

/**
 * An empty id takes the screen out of the tree, which lets the test close it while its request is
 * under way.
 */
function UntilClosed() {
  return useRouteParams<'FINISH_TIME_CARD_SCREEN'>().id ? <Nork__FinishTimeCardScreen /> : null;
}

test('a finish that arrives after the screen has closed brings a banner, and no survey', async () => {
  const { company, card } = clockedShift({ punches: [3600, 60] });
  // With the survey date in the past a survey could be due, so the banner shows that the late
  // answer did not offer it.
  const before = [AppAction.Session.SetNextSurveyDate('2020-01-01')];
  const name = 'FINISH_TIME_CARD_SCREEN';
  await mount(<UntilClosed />, { as: 'employee', company, name, params: { id: card.id }, before });
  await screen.findByText('Total');
  let connect = () => {};
  const connected = new Promise<void>((resolve) => (connect = resolve));
  // The real fetch is taken before the spy replaces it; otherwise the mock would call itself.
  // Requests from here on wait until connect is called.
  const answer = fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((...request) => connected.then(() => answer(...request)));
  await press('Finish');
  act(() => navigate(name, { id: '' }));
  connect();
  await screen.findByText('Shift finished');
});

// The manager is refused with the same two punches that let the employee finish above, so there
// the person decides. The employee is refused for the missing clock-out.
test.each<[PersonName, number[]]>([
  ['manager', [3600, 60]],
  ['employee', [3600]],
])('the %s cannot finish a card with the punches %j', async (as, punches) => {
  await open({ punches }, as);
  expect(screen.getByRole('button', { name: 'Finish' })).toBeDisabled();
});
