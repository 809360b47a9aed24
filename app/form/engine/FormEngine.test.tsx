/*
 * Drives a form made by `FormEngine` through its hook, without drawing any screen. `TeamForm`
 * declares the checks, `openForm` mounts the hook with a recorded submit handler, and the tests
 * then edit, submit and answer through the callbacks. They cover when results appear, what is
 * sent, how a submission ends and what the types allow.
 */
import { act, renderHook } from '@testing-library/react-native';
import { FlashMessageHosts } from '#/core/FlashMessageHosts';
import { FormEngine } from '#/form/engine/FormEngine';
import type { SubmitHandler } from '#/form/engine/FormTypes';
import { Validation } from '#/form/engine/Validation';

type Person = { id?: string; name: string };
type TeamInput = {
  title: string;
  method: 'EMAIL' | 'PHONE';
  contact: string;
  lead: { id: string } | undefined;
  note?: string;
  people: readonly Person[];
};

/**
 * Every field has to be named, with `undefined` for one that needs no check. The entry name
 * "person" is what `addPerson`, `removePerson`, `updatePersonName` and `personNameResult` are
 * built from.
 */
const TeamForm = FormEngine.Make<TeamInput>()({
  title: ({ title }) => Validation.String.nonEmpty(title),
  method: undefined,
  // Reads two fields, so its result can change while the contact itself stays the same.
  contact: ({ method, contact }) =>
    method === 'EMAIL' ? Validation.String.email(contact) : Validation.String.phone(contact),
  lead: ({ lead }) => Validation.Option.nonNone(lead),
  note: undefined,
  people: {
    entry: 'person',
    fields: {
      id: undefined,
      // An index without an entry is checked as an empty name instead of throwing.
      name: ({ people }, index) => Validation.String.nonEmpty(people[index]?.name ?? ''),
    },
  },
});

const filled: TeamInput = {
  title: 'Bar',
  method: 'EMAIL',
  contact: 'helen@example.com',
  lead: { id: 'a' },
  people: [],
};

function openForm(
  input: Partial<TeamInput> = {},
  onSubmit: SubmitHandler<TeamInput, TeamInput> = () => undefined,
) {
  // Wraps the handler so that a test can count the calls and take out the callbacks, to answer
  // whenever it likes.
  const calls = jest.fn(onSubmit);
  const { result, rerender } = renderHook(
    (initial: TeamInput) => TeamForm.useForm(initial, (output, callbacks) => calls(output, callbacks)),
    { initialProps: { ...filled, ...input } },
  );
  return {
    // A getter, because each render may give a new form. A form taken out once would go on showing
    // the state of its own render.
    get form() {
      return result.current;
    },
    calls,
    // Starts from `filled` again: whatever was given to `openForm` is dropped unless it is
    // repeated here.
    rerender: (next: Partial<TeamInput>) => rerender({ ...filled, ...next }),
    // The async `act` also lets a handler's promise settle before the test goes on.
    submit: () => act(async () => result.current.submit()),
  };
}

test('errors wait for the first attempt, then follow every change', async () => {
  const screen = openForm({ title: '', lead: undefined });
  act(() => screen.form.blurTitle());
  act(() => screen.form.updateContact('nobody'));
  expect([screen.form.titleResult, screen.form.contactResult]).toEqual([undefined, undefined]);
  // `valid` already tells the truth while the results are still held back.
  expect(screen.form.valid()).toBe(false);

  await screen.submit();
  // Three checks fail: an empty title, "nobody" as an email address and a missing lead. The
  // handler is not reached and the form stays open for editing.
  expect(screen.calls).not.toHaveBeenCalled();
  expect(screen.form.status.kind).toBe('Editing');
  expect([screen.form.titleResult?.ok, screen.form.contactResult?.ok, screen.form.leadResult?.ok]).toEqual([
    false,
    false,
    false,
  ]);
  expect(screen.form.noteResult).toBeUndefined();

  act(() => screen.form.updateTitle('Kitchen'));
  expect(screen.form.titleResult?.ok).toBe(true);
  act(() => screen.form.reset());
  act(() => screen.form.updateTitle(''));
  // After a reset the form counts as not yet attempted, so even an empty title brings no error.
  expect(screen.form.titleResult).toBeUndefined();
});

test('an error goes when the field it hangs on changes, whichever that is', async () => {
  const screen = openForm({ contact: '0912345678' });
  await screen.submit();
  expect(screen.form.contactResult?.ok).toBe(false);
  // The number is no email address but passes as a phone number. Changing the method alone must
  // run the contact's check again.
  act(() => screen.form.updateMethod('PHONE'));
  expect(screen.form.contactResult?.ok).toBe(true);
  await screen.submit();
  // Once, although there were two attempts: the first was stopped by its checks.
  expect(screen.calls).toHaveBeenCalledTimes(1);
});

test('what is typed right before Save is sent, once, and comes back after a failure', async () => {
  const screen = openForm();
  // All four calls happen before a new render. Each update must build on the one before, from
  // "Bar" to "Bar and" to "Bar and kitchen", and the second `submit` must find the first already
  // under way.
  act(() => {
    screen.form.updateTitle((input, word) => ({ ...input, title: `${input.title} ${word}` }), 'and');
    screen.form.updateTitle((input, word) => ({ ...input, title: `${input.title} ${word}` }), 'kitchen');
    screen.form.submit();
    screen.form.submit();
  });
  expect(screen.form.submitting).toBe(true);
  expect(screen.calls).toHaveBeenCalledTimes(1);
  const [output, callbacks] = screen.calls.mock.calls[0]!;
  expect(output).toEqual({ ...filled, title: 'Bar and kitchen', note: undefined });

  // The handler returned no promise, so the form stays in its submitting state until a callback
  // answers.
  act(() => callbacks.notifyOnFailure('offline'));
  expect(screen.form.status).toEqual({ kind: 'SubmissionFailed', error: 'offline' });
  expect(screen.form.input.title).toBe('Bar and kitchen');

  await screen.submit();
  act(() => screen.form.dismissSubmissionResult());
  act(() => screen.form.mapSubmissionError((error) => `${error}!`));
  // A new attempt carries the earlier failure along. Dismissing does not remove it while
  // submitting, and mapping turns "offline" into "offline!".
  expect(screen.form.status).toEqual({ kind: 'Submitting', failure: { error: 'offline!' } });

  // The saved values become the new starting point, so the form is no longer dirty. The person's
  // empty name shows no error yet.
  act(() => callbacks.notifyOnSuccess({ ...filled, people: [{ name: '' }] }));
  expect([screen.form.status.kind, screen.form.dirty()]).toEqual(['Submitted', false]);
  expect(screen.form.personNameResult(0)).toBeUndefined();
  act(() => screen.form.updateTitle(''));
  // Success does not hide the errors again as `reset` does: an emptied title is reported at once.
  expect(screen.form.titleResult?.ok).toBe(false);
});

test('a handler that throws, or ends without a word, gives the input back', async () => {
  const banners = jest.fn();
  FlashMessageHosts.add(banners);
  let isBroken = true;
  // Reads `isBroken` at each call, so one form meets both endings: first a throw, then a promise
  // that ends with neither callback called.
  const screen = openForm({}, async () => {
    if (isBroken) throw new Error('broken');
  });
  await screen.submit();
  expect([screen.form.status.kind, banners.mock.calls.length]).toEqual(['SubmissionFailed', 1]);
  isBroken = false;
  await screen.submit();
  // The count is still 1: the silent ending fails the submission without a second banner.
  expect([screen.form.status.kind, banners.mock.calls.length]).toEqual(['SubmissionFailed', 1]);
});

test('results move with their entries', async () => {
  const screen = openForm({ people: [{ name: 'Ann' }, { name: '' }, { name: 'Bea' }] });
  await screen.submit();
  const results = () => screen.form.input.people.map((_, index) => screen.form.personNameResult(index)?.ok);
  expect(results()).toEqual([true, false, true]);
  act(() => screen.form.removePerson(0));
  // The results lose their first item together with the list. If they stayed by index, Bea would
  // take over the error of the empty name.
  expect(results()).toEqual([false, true]);
  act(() => screen.form.addPerson({ name: '' }));
  // The new entry has no result although an attempt was made and its name is empty.
  expect(results()).toEqual([false, true, undefined]);
  act(() => screen.form.updatePersonName(0, 'Cem'));
  expect(results()).toEqual([true, true, undefined]);
  act(() => screen.form.updatePersonName(2, 'Dan'));
  await screen.submit();
  // The first recorded call belongs to the second attempt, because the empty name had stopped the
  // first.
  expect(screen.calls.mock.calls[0]?.[0].people).toEqual([{ name: 'Cem' }, { name: 'Bea' }, { name: 'Dan' }]);
});

test('reset takes what the screen gives now; until then the form keeps what it began with', () => {
  const screen = openForm({ title: 'Old' });
  // The new title reaches the hook but not the input, so a parent that renders again does not
  // overwrite what is being typed.
  screen.rerender({ title: 'New' });
  expect(screen.form.input.title).toBe('Old');
  act(() => screen.form.reset());
  expect(screen.form.input.title).toBe('New');
});

test('names and types follow from the declaration', () => {
  const { form } = openForm();
  // @ts-expect-error entries are updated by their own names
  expect(form.updatePeople).toBeUndefined();
  // @ts-expect-error and have no result as a whole
  expect(form.personResult).toBeUndefined();
  act(() => {
    form.updateLead(undefined);
    form.addPerson({ name: 'Ann' });
    // @ts-expect-error an entry needs a name
    form.addPerson({ id: 'a' });
    // @ts-expect-error a title is a text
    form.updateTitle(1);
    // @ts-expect-error there is no such way
    form.updateMethod('FAX');
  });

  // Nothing is submitted here, so the handler does not run and only its types count.
  renderHook(() =>
    TeamForm.useForm(filled, (output) => {
      // What a check lets through is there.
      const id: string = output.lead.id;
      // @ts-expect-error a note may be absent
      const note: string = output.note;
      // Uses both constants, so that neither is reported as unused.
      return [id, note];
    }),
  );

  const make = FormEngine.Make<Person>();
  // @ts-expect-error every field is declared
  make({ name: undefined });
  // @ts-expect-error and no other
  make({ id: undefined, name: undefined, nmae: undefined });
  // @ts-expect-error only lists have entries
  make({ id: undefined, name: { entry: 'letter', fields: {} } });
});
