/*
 * Plays working days on a single time card through the real GraphQL mutations and checks what
 * becomes of the card, its shift and the stored punches. Before each test a new company is built
 * and its clock set to the start of the shift, so tests do not depend on each other. Punches carry
 * their own times, and many tests send those of later hours without moving the clock. Where the
 * server has to act by itself, a test sets the clock and then calls `keepUp`.
 */
import { Company } from '#server/core/company';
import type { TimeCard } from '#server/records';
import { cafe, smallCompany } from '#server/testing/smallCompany';
import { punchRules } from './punches';

type PunchType = 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH';

/**
 * Registered as a second rule set beside `punchRules`, which lets the tests count how often a
 * finished card is announced. It outlives the single test, hence the reset in `beforeEach`.
 */
const onFinished = jest.fn<void, [TimeCard]>();
let company: Company;

beforeEach(() => {
  onFinished.mockReset();
  const rules = [punchRules, { timeCardFinished: onFinished }];
  company = new Company(rules, [smallCompany]);
  company.clock.set('2024-05-06T07:00:00.000Z', { still: true });
  company.reset();
});

/** A time of the shift's day, which lasts from 07:00 to 15:00. */
const at = (clock: string) => `2024-05-06T${clock}:00.123Z`;

/**
 * Comparisons with `toEqual` depend on this selection: an attachment, for example, comes back with
 * `photo` and `geoLat` but no `geoLong`.
 */
const fields = `result { id atTime punchType warnings { type value } attachment { photo geoLat } } errors { type }`;

/**
 * Sends all punches in one mutation, so they are accepted or refused together. Separate calls
 * stand for separate requests of the phone.
 */
async function punch(punches: [PunchType, string, object?][], person = 'emil') {
  const { data, errors } = await company.execute(
    {
      query: `mutation M($input: SyncTimeCardPunchesInput!) { syncTimeCardPunches(input: $input) { ${fields} } }`,
      variables: {
        input: {
          punches: punches.map(([punchType, time, attachment]) => ({
            timeCardId: 'card',
            punchType,
            atTime: at(time),
            ...(attachment && { attachment }),
          })),
        },
      },
    },
    company.contextFor(person, 'cafe'),
  );
  // A refusal by the rules arrives in the payload's own `errors`. Errors at this level would mean
  // that the query itself failed.
  expect(errors).toBeUndefined();
  // biome-ignore lint/suspicious/noExplicitAny: the answer's shape is the query's
  return data?.syncTimeCardPunches as any;
}

/**
 * Functions, so that every check reads the record as it is stored at that moment.
 */
const card = () => company.db.TimeCard.get('card');
const shift = () => company.db.Shift.get('shift');

test('a working day moves the card and its shift, and counts the work without the break', async () => {
  await punch([['CLOCK_IN', '07:00']]);
  expect([card()?.state, card()?.startTime, shift()?.state]).toEqual(['CLOCKED_IN', at('07:00'), 'ON_SHIFT']);
  await punch([['CLOCK_OUT', '11:00']]);
  expect([card()?.state, card()?.totalDuration, shift()?.state]).toEqual(['CLOCKED_OUT', 240, 'ON_BREAK']);
  await punch([['CLOCK_IN', '11:30']]);
  await punch([['CLOCK_OUT', '15:00']]);
  // Work is 07:00 to 11:00 and 11:30 to 15:00, 240 + 210 = 450 minutes. Finishing at 15:20 adds
  // nothing, and the end stays at the last clock-out.
  const { result } = await punch([['FINISH', '15:20']]);
  expect(result[0].atTime).toBe(at('15:20'));
  expect(card()).toMatchObject({
    state: 'FINISHED',
    totalDuration: 450,
    endTime: at('15:00'),
    hasWarning: false,
  });
  expect(shift()?.state).toBe('FINISHED');
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test('a punch that arrives twice is answered with the stored one', async () => {
  const first = await punch([['CLOCK_IN', '07:00']]);
  // The repeated punch is skipped and the new one beside it is still added. The answer looks up
  // each punch sent, so its order is that of the request.
  const again = await punch([
    ['CLOCK_IN', '07:00'],
    ['CLOCK_OUT', '09:00'],
  ]);
  expect(again.errors).toEqual([]);
  expect(again.result[0].id).toBe(first.result[0].id);
  expect(company.db.TimeCardPunch.list()).toHaveLength(2);
});

test('punches that were made offline find their place when they come late', async () => {
  await punch([['CLOCK_IN', '07:00']]);
  await punch([['CLOCK_OUT', '15:00']]);
  await punch([['FINISH', '15:01']]);
  // The late pair cuts a break into the finished day: 180 minutes until 10:00 and 270 from 10:30
  // make 450. The card stays finished but is announced a second time, since its total has changed.
  const late = await punch([
    ['CLOCK_OUT', '10:00'],
    ['CLOCK_IN', '10:30'],
  ]);
  expect(late.errors).toEqual([]);
  expect(card()).toMatchObject({ state: 'FINISHED', totalDuration: 450 });
  expect(onFinished).toHaveBeenCalledTimes(2);
});

test('a phone whose clock was put back loses no punch, and finds it again with its photo', async () => {
  const { key, url } = company.files.save('photos/selfie.jpg', Buffer.from('x'), 'image/jpeg');
  await punch([['CLOCK_IN', '07:30']]);
  // The phone says 07:10, before the clock-in at 07:30, so the punch is stored one second after
  // that. The time sent is kept too, and by it the photo and the repeated punch below find their
  // way.
  const [out] = (await punch([['CLOCK_OUT', '07:10', { geoLat: 1, geoLong: 1 }]])).result;
  expect(out.atTime).toBe('2024-05-06T07:30:01.123Z');
  const { data } = await company.execute(
    {
      query: `mutation M($input: SyncTimeCardPunchAttachmentInput!) {
        syncTimeCardPunchAttachment(input: $input) { result { atTime } errors { type } }
      }`,
      variables: { input: { timeCardId: 'card', atTime: at('07:10'), photoKey: key } },
    },
    company.contextFor('emil', 'cafe'),
  );
  expect(data?.syncTimeCardPunchAttachment).toEqual({ result: { atTime: out.atTime }, errors: [] });
  const [again] = (await punch([['CLOCK_OUT', '07:10']])).result;
  expect(again).toMatchObject({ id: out.id, attachment: { photo: url, geoLat: 1 } });
  expect((await punch([['FINISH', '07:11']])).errors).toEqual([]);
  // The one second between the two punches does not fill a minute, so the total is 0.
  expect(card()).toMatchObject({ state: 'FINISHED', totalDuration: 0, endTime: out.atTime });
  expect(company.db.TimeCardPunch.list()).toHaveLength(3);
});

test('impossible steps and other people are refused, and nothing of them stays', async () => {
  // Finishing needs a clock-out first. The clock-in of the same request was valid by itself, but
  // must go with it, as the empty punch list below shows.
  const finished = await punch([
    ['CLOCK_IN', '07:00'],
    ['FINISH', '08:00'],
  ]);
  expect(finished).toEqual({ result: null, errors: [{ type: 'invalid_transition' }] });
  expect((await punch([['CLOCK_IN', '07:00']], 'olga')).errors).toEqual([{ type: 'not_authorized' }]);
  expect(company.db.TimeCardPunch.list()).toHaveLength(0);
  expect(shift()?.state).toBe('READY');
});

// The columns are the state of the other card, the server's time and the errors expected. The
// punch is made at 07:00:00.123: one second later it counts as happening now and the other card
// matters, a minute later it does not.
test.each<[string, TimeCard['state'], string, object[]]>([
  ['who is at work clocks out first', 'CLOCKED_IN', '07:00', [{ type: 'invalid_action' }]],
  ['a break leaves time for another shift', 'CLOCKED_OUT', '07:00', []],
  ['what has waited on a phone counts in any case', 'CLOCKED_IN', '07:01', []],
])('with another time card, %s', async (_, state, now, errors) => {
  // The copy leaves out the id, so that it becomes a second card of the same person.
  const { id: _id, ...model } = card()!;
  company.db.TimeCard.add({ ...model, shiftId: null, state });
  company.clock.set(`2024-05-06T${now}:01.000Z`, { still: true });
  expect((await punch([['CLOCK_IN', '07:00']])).errors).toEqual(errors);
  expect(card()?.state).toBe(errors.length > 0 ? 'READY' : 'CLOCKED_IN');
});

test('where tasks have to be done first, a shift with open ones cannot be finished', async () => {
  const { db } = company.in('cafe');
  const [workspace] = company.db.Workspace.list();
  const settings = { ...workspace!.settings, preventFinishShiftsWhenHavingIncompleteTasks: true };
  company.db.Workspace.update(workspace!, { settings });
  const { id: checklistId } = db.Checklist.add({ name: 'Closing' });
  db.ChecklistAssignment.add({ checklistId, collaborationMode: null, assignableId: 'shift', date: null });
  const task = db.Task.add({
    checklistId,
    parentId: null,
    name: 'Lock the door',
    description: '',
    dueDate: null,
    state: 'NOT_STARTED',
    lastCompletedAt: null,
    completedLog: [],
  });
  // Open tasks do not hinder clocking in or out; the check is made when a request brings a new
  // `FINISH`.
  await punch([
    ['CLOCK_IN', '07:00'],
    ['CLOCK_OUT', '15:00'],
  ]);
  expect((await punch([['FINISH', '15:01']])).errors).toEqual([{ type: 'invalid_action' }]);
  expect(card()?.state).toBe('CLOCKED_OUT');
  db.Task.update(task, { state: 'DONE' });
  expect((await punch([['FINISH', '15:02']])).errors).toEqual([]);

  // The repeated punch is found in the store and skipped before the tasks are looked at, so
  // reopening one changes nothing.
  db.Task.update(task, { state: 'NOT_STARTED' });
  // What has been finished already stays so when its punch arrives again.
  expect((await punch([['FINISH', '15:02']])).errors).toEqual([]);
});

test('late, early and distant punches carry warnings', async () => {
  const near = { geoLat: cafe.geoLat, geoLong: cafe.geoLong + 0.0005 };
  // A hundredth of a degree of latitude is about 1112 metres, the value expected below. The shift
  // in `near` is at most some 56 metres.
  const far = { geoLat: cafe.geoLat + 0.01, geoLong: cafe.geoLong };
  const [late] = (await punch([['CLOCK_IN', '07:12', near]])).result;
  expect(late.warnings).toEqual([{ type: 'LATE_CLOCKED_IN', value: 12 }]);
  const [distant] = (await punch([['CLOCK_OUT', '14:00', far]])).result;
  expect(distant.warnings).toEqual([{ type: 'OFFSITE', value: 1112 }]);
  // The place was right, or not, when they were there.
  const site = company.db.JobSite.list()[0]!;
  // Moving the site would turn the judgement of both earlier punches round if warnings were worked
  // out anew. The list below proves that they are stored with the punch.
  company.db.JobSite.update(site, { geoLat: far.geoLat });
  const [early] = (await punch([['FINISH', '14:01']])).result;
  expect(early.warnings).toEqual([{ type: 'EARLY_FINISHED', value: 59 }]);
  expect(company.db.TimeCardPunch.list().map(({ warnings }) => warnings.map(({ type }) => type))).toEqual([
    ['LATE_CLOCKED_IN'],
    ['OFFSITE'],
    ['EARLY_FINISHED'],
  ]);
  expect(card()?.hasWarning).toBe(true);
});

test('a photo joins its punch, whichever comes first, and neither it nor the place is replaced', async () => {
  const { key, url } = company.files.save('photos/selfie.jpg', Buffer.from('x'), 'image/jpeg');
  const sendPhoto = async (photoKey: string) => {
    const { data } = await company.execute(
      {
        query: `mutation M($input: SyncTimeCardPunchAttachmentInput!) {
          syncTimeCardPunchAttachment(input: $input) { result { photo atTime } errors { type } }
        }`,
        variables: { input: { timeCardId: 'card', atTime: at('07:00'), photoKey } },
      },
      company.contextFor('emil', 'cafe'),
    );
    return data?.syncTimeCardPunchAttachment;
  };
  // No punch exists yet, so the photo creates the attachment under the card and time. The punch
  // then fills in the place, which was still null.
  expect(await sendPhoto(key)).toEqual({ result: { photo: url, atTime: at('07:00') }, errors: [] });
  const { result } = await punch([['CLOCK_IN', '07:00', { geoLat: cafe.geoLat, geoLong: cafe.geoLong }]]);
  expect(result[0].attachment).toEqual({ photo: url, geoLat: cafe.geoLat });
  const other = company.files.save('photos/other.jpg', Buffer.from('y'), 'image/jpeg');
  expect(await sendPhoto(other.key)).toEqual({ result: { photo: url, atTime: at('07:00') }, errors: [] });
  // A punch already stored is skipped together with its attachment, so the other place is never
  // looked at.
  expect(await punch([['CLOCK_IN', '07:00', { geoLat: 1, geoLong: 1 }]])).toEqual({ result, errors: [] });
  expect(await sendPhoto('/data/cache/selfie.jpg')).toMatchObject({ errors: [{ type: 'record_not_found' }] });
});

test('the server finishes a forgotten shift, and gives way to the punch that was only late', async () => {
  await punch([['CLOCK_IN', '07:00']]);
  // Six hours after the planned end the shift is given up while the card still runs; twelve hours
  // after it the server finishes the card as well.
  company.clock.set('2024-05-06T21:01:00.000Z');
  company.keepUp();
  expect([card()?.state, shift()?.state]).toEqual(['CLOCKED_IN', 'UNFINISHED']);
  company.clock.set('2024-05-07T03:01:00.000Z');
  company.keepUp();
  // From 07:00:00.123 to the planned end at 15:00:00.000 is just short of 480 minutes, and rounds
  // down.
  expect(card()).toMatchObject({ state: 'FINISHED', totalDuration: 479 });
  // The real clock-out replaces the end that the server had assumed: 07:00 to 13:00 is 360
  // minutes.
  await punch([['CLOCK_OUT', '13:00']]);
  expect(card()).toMatchObject({ state: 'FINISHED', totalDuration: 360 });
});

test('who came back after the end can clock out until the server finishes their shift, which only counts what was planned', async () => {
  await punch([
    ['CLOCK_IN', '07:00'],
    ['CLOCK_OUT', '15:00'],
    ['CLOCK_IN', '17:00'],
  ]);
  company.clock.set('2024-05-07T02:59:00.000Z');
  company.keepUp();
  expect(shift()?.state).toBe('ON_SHIFT');
  // Exactly twelve hours after the planned end, held still so that the limit itself is tested. The
  // ten hours since the return at 17:00 add a single minute to the 480.
  company.clock.set('2024-05-07T03:00:00.000Z', { still: true });
  company.keepUp();
  expect(card()).toMatchObject({ state: 'FINISHED', totalDuration: 480 + 1 });
});

test.each<[string, [PunchType, string][], number, string]>([
  ['is still at work is paid until then', [['CLOCK_IN', '07:00']], 539, '16:00:00.000'],
  [
    'has gone is paid until they went',
    [
      ['CLOCK_IN', '07:00'],
      ['CLOCK_OUT', '14:00'],
    ],
    420,
    '14:00:00.123',
  ],
])('when shifts are finished an hour after their end, who %s', async (_, punches, minutes, end) => {
  // With 60 minutes allowed, the limit is 16:00. The server looks at 16:04, yet the card ends at
  // 16:00:00.000, or at the person's own clock-out if they had left.
  const workspace = company.db.Workspace.list()[0]!;
  const settings = { ...workspace.settings, autoClockOutAfterShiftEndTimeDuration: 60 };
  company.db.Workspace.update(workspace, { settings });
  await punch(punches);
  company.clock.set(at('16:04'), { still: true });
  company.keepUp();
  expect(card()).toMatchObject({
    state: 'FINISHED',
    totalDuration: minutes,
    endTime: `2024-05-06T${end}Z`,
  });
});

test('an unpaid break is deducted from a long day without one', async () => {
  const workspace = company.db.Workspace.list()[0]!;
  company.db.Workspace.update(workspace, {
    settings: { ...workspace.settings, autoDeductUnpaidBreaks: true },
  });
  await punch([
    ['CLOCK_IN', '07:00'],
    ['CLOCK_OUT', '15:00'],
    ['FINISH', '15:01'],
  ]);
  // Of the 480 minutes between the punches 30 are taken off, and the deduction is also kept in a
  // field of its own.
  expect(card()).toMatchObject({ totalDuration: 450, autoDeductedUnpaidBreakDuration: 30 });
});
