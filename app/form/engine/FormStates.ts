/*
 * Works out each next state of a form from the one before and an action. Nothing here changes the
 * former state or acts on the outside: what has to happen there is returned as an effect, since
 * React may run a reducer more than once. `transition` picks the case, and the statuses are
 * rebuilt by `mapStatuses`, which walks the rules and asks a callback for the status of each
 * field. Results are kept up to date with the input from the first touch on, but stay hidden until
 * a submission is attempted.
 */
import type { FieldStatus, FormState, FormStatus } from '#/form/engine/FormTypes';
import { Validation, type ValidationResult } from '#/form/engine/Validation';

// Here every form looks the same. `FormTypes` says how each looks to those who use it.
export type AnyInput = { readonly [field: string]: unknown };
/**
 * Gets the whole input, so one field can be checked against another. `index` is the entry's
 * position, and 0 for a plain field.
 */
type Check = (input: AnyInput, index: number) => ValidationResult<unknown>;
type EntryRules = { entry: string; fields: { readonly [field: string]: Check | undefined } };
export type AnyRules = { readonly [field: string]: Check | undefined | EntryRules };
type EntryStatuses = { readonly [field: string]: FieldStatus };
/**
 * A list has one record of statuses for each entry, in the same order as the input's entries.
 */
type Statuses = { readonly [field: string]: FieldStatus | readonly EntryStatuses[] };
export type AnyState = Omit<FormState<AnyInput, AnyRules>, 'fieldsStatuses'> & {
  readonly fieldsStatuses: Statuses;
};

/** The name of a field among all of the form, those of entries included. */
export const fieldKey = (field: string, index: number, entryField: string) =>
  `${field}.${index}.${entryField}`;

/**
 * What a `statusOf` callback gets to decide with. `getResult` is a function so that a check runs
 * only if the callback wants its result.
 */
type Field = {
  key: string;
  before: FieldStatus;
  isChecked: boolean;
  getResult: () => ValidationResult<unknown>;
};

function mapValues<From, To>(
  record: { readonly [name: string]: From },
  map: (value: From, name: string) => To,
) {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, map(value, name)]));
}

/** One status for each field, and for each field of each entry that the input has. */
function mapStatuses(
  rules: AnyRules,
  input: AnyInput,
  before: Statuses,
  statusOf: (field: Field) => FieldStatus,
): Statuses {
  const map = (
    key: string,
    status: FieldStatus | undefined,
    check: Check | undefined,
    value: unknown,
    index = 0,
  ) =>
    statusOf({
      key,
      before: status ?? 'Untouched',
      isChecked: check !== undefined,
      // Without a check the value passes as it is, which is how it gets into the output.
      getResult: () => (check ? check(input, index) : Validation.ok(value)),
    });
  // The rules lead, not the input: a member of the input that has no rule gets no status, and so
  // never reaches the output.
  return mapValues(rules, (rule, name) => {
    if (typeof rule !== 'object') return map(name, before[name] as FieldStatus, rule, input[name]);
    const entries = input[name] as readonly AnyInput[];
    const entriesBefore = before[name] as readonly EntryStatuses[] | undefined;
    // The input's entries lead here: with three entries and two former statuses, the third starts
    // as 'Untouched'.
    return entries.map((entry, index) =>
      mapValues(rule.fields, (check, field) =>
        map(fieldKey(name, index, field), entriesBefore?.[index]?.[field], check, entry[field], index),
      ),
    );
  });
}

function initialFieldsStatuses(rules: AnyRules, input: AnyInput): Statuses {
  return mapStatuses(rules, input, {}, () => 'Untouched');
}

function initialState(rules: AnyRules, input: AnyInput): AnyState {
  return {
    input,
    proposedInput: input,
    fieldsStatuses: initialFieldsStatuses(rules, input),
    formStatus: { kind: 'Editing' },
    submissionStatus: 'NeverSubmitted',
  };
}

/** Every field and every entry is asked, also after one that failed: all errors show together. */
function validateForm(rules: AnyRules, input: AnyInput, before: Statuses) {
  let isValid = true;
  const fieldsStatuses = mapStatuses(rules, input, before, ({ before: status, isChecked, getResult }) => {
    // A touched field's result is reused, not asked for again. That holds only because `takeInput`
    // renews such results whenever the input changes.
    const result = status === 'Untouched' ? getResult() : status.result;
    isValid &&= result.ok;
    // A field without a check stays hidden even now, as it has nothing to tell.
    return { result, visibility: isChecked ? 'Shown' : 'Hidden' };
  });
  return { fieldsStatuses, output: isValid ? getOutput(fieldsStatuses) : undefined };
}

/**
 * Collects the values that the checks gave back, not those of the input: if a check answers
 * `ok(3)` for the text '3', the output has the number and the input keeps the text.
 */
function getOutput(statuses: Statuses): AnyInput {
  const getValue = (status: FieldStatus) =>
    status !== 'Untouched' && status.result.ok ? status.result.value : undefined;
  return mapValues(statuses, (status) =>
    Array.isArray(status)
      ? status.map((entry: EntryStatuses) => mapValues(entry, getValue))
      : getValue(status as FieldStatus),
  );
}

/**
 * `Change` and `Prefill` carry functions instead of finished inputs, so they work on whatever the
 * form holds when their turn comes.
 */
export type FormAction =
  | { type: 'Change'; key: string; apply: (input: AnyInput) => AnyInput }
  /** Fills fields in on the form's own account: they stay untouched. */
  | { type: 'Prefill'; getValues: (input: AnyInput) => AnyInput }
  | { type: 'Blur'; key: string }
  | { type: 'AddEntry'; list: string; entry: unknown }
  | { type: 'RemoveEntry'; list: string; index: number }
  | { type: 'Submit'; onSubmit: (output: AnyInput) => void; onInvalid: () => void }
  | { type: 'Succeed'; input: AnyInput | undefined }
  | { type: 'Fail'; error: unknown }
  /** The submission is over, whether or not anybody said how it went. */
  | { type: 'End' }
  | { type: 'DismissError' }
  | { type: 'DismissResult' }
  | { type: 'MapError'; map: (error: unknown) => unknown }
  | { type: 'Reset'; input: AnyInput };

/** Nothing when nothing changes. The effect runs once the new state is on the screen. */
type Answer = undefined | { state: AnyState; effect?: () => void };

/**
 * Takes a new input. A check may read any field, so whatever it said of the former input is asked again: no error
 * outlives its cause.
 */
function takeInput(rules: AnyRules, state: AnyState, input: AnyInput, changedKey?: string): Answer {
  // A success leaves this at 'Attempted', so later changes show their errors at once; `Reset`
  // takes it back.
  const isAttempted = state.submissionStatus === 'Attempted';
  const fieldsStatuses = mapStatuses(rules, input, state.fieldsStatuses, (field) => {
    // The changed field gets a result even if it was untouched. The others below keep their
    // visibility, and untouched ones stay so.
    if (field.key === changedKey)
      return { result: field.getResult(), visibility: isAttempted && field.isChecked ? 'Shown' : 'Hidden' };
    return field.before === 'Untouched' ? field.before : { ...field.before, result: field.getResult() };
  });
  return { state: { ...state, input, fieldsStatuses } };
}

function blur(rules: AnyRules, state: AnyState, key: string): Answer {
  let isFirst = false;
  const fieldsStatuses = mapStatuses(rules, state.input, state.fieldsStatuses, (field) => {
    // Only the first leaving of an untouched field matters. Otherwise the result is already
    // current, and the answer is `undefined`, which spares a drawing.
    if (field.key !== key || field.before !== 'Untouched') return field.before;
    isFirst = true;
    return { result: field.getResult(), visibility: 'Hidden' };
  });
  return isFirst ? { state: { ...state, fieldsStatuses } } : undefined;
}

/** A new entry comes untouched. */
function addEntry(rules: AnyRules, state: AnyState, list: string, entry: unknown): Answer {
  // Passes no changed key, but the results of touched fields are still renewed, as a check may
  // look at the list.
  return takeInput(rules, state, { ...state.input, [list]: [...(state.input[list] as unknown[]), entry] });
}

/** The later entries move up, and their statuses with them. */
function removeEntry(rules: AnyRules, state: AnyState, list: string, index: number): Answer {
  // Used on the input and the statuses alike, to keep them aligned. Removing index 1 of three
  // moves the third entry and its status to 1; with the input alone filtered, that entry would
  // take over the removed one's status.
  const remove = <Record>(records: { readonly [field: string]: Record }) => ({
    ...records,
    [list]: (records[list] as unknown[]).filter((_, position) => position !== index),
  });
  const fieldsStatuses = remove(state.fieldsStatuses) as Statuses;
  return takeInput(rules, { ...state, fieldsStatuses }, remove(state.input));
}

function submit(
  rules: AnyRules,
  state: AnyState,
  { onSubmit, onInvalid }: Extract<FormAction, { type: 'Submit' }>,
): Answer {
  const { formStatus: before } = state;
  // A second press while one submission runs is ignored, so the handler isn't called twice.
  if (before.kind === 'Submitting') return undefined;
  const { fieldsStatuses, output } = validateForm(rules, state.input, state.fieldsStatuses);
  const attempted = { ...state, fieldsStatuses, submissionStatus: 'Attempted' as const };
  // An earlier submission error is dropped here. `onInvalid` is an effect because the errors it
  // scrolls to must be drawn first.
  if (!output) return { state: { ...attempted, formStatus: { kind: 'Editing' } }, effect: onInvalid };
  // Carries the last error along, so a screen can go on showing it during the next try.
  const failure = before.kind === 'SubmissionFailed' ? { failure: { error: before.error } } : undefined;
  return {
    state: { ...attempted, formStatus: { kind: 'Submitting', ...failure } },
    effect: () => onSubmit(output),
  };
}

/**
 * Also reaches the error carried along by a running submission. With no error to map the answer is
 * `undefined`, and nothing changes.
 */
function mapError(status: FormStatus, map: (error: unknown) => unknown): FormStatus | undefined {
  if (status.kind === 'SubmissionFailed') return { ...status, error: map(status.error) };
  if (status.kind === 'Submitting' && status.failure)
    return { ...status, failure: { error: map(status.failure.error) } };
  return undefined;
}

function transition(rules: AnyRules, state: AnyState, action: FormAction): Answer {
  const { kind } = state.formStatus;
  const become = (formStatus: FormStatus | undefined): Answer =>
    formStatus && { state: { ...state, formStatus } };
  switch (action.type) {
    case 'Change':
      return takeInput(rules, state, action.apply(state.input), action.key);
    case 'Prefill': {
      // Filling both inputs keeps a proposal from counting as the person's work. With 'Ann' typed
      // as name and a note prefilled, the two inputs differ in the name only. `getValues` runs
      // once on each, so it should depend on nothing but its argument.
      const fill = (input: AnyInput) => ({ ...input, ...action.getValues(input) });
      return takeInput(rules, { ...state, proposedInput: fill(state.proposedInput) }, fill(state.input));
    }
    case 'Blur':
      return blur(rules, state, action.key);
    case 'AddEntry':
      return addEntry(rules, state, action.list, action.entry);
    case 'RemoveEntry':
      return removeEntry(rules, state, action.list, action.index);
    case 'Submit':
      return submit(rules, state, action);
    case 'Succeed': {
      // Without a record from the handler, the current input becomes the new starting point, and
      // nothing in it counts as unsaved any more.
      const input = action.input ?? state.input;
      const fieldsStatuses = initialFieldsStatuses(rules, input);
      return {
        state: { ...state, input, proposedInput: input, fieldsStatuses, formStatus: { kind: 'Submitted' } },
      };
    }
    case 'Fail':
      return become({ kind: 'SubmissionFailed', error: action.error });
    case 'End':
      // Matters only if the handler reported nothing: after `Succeed` or `Fail` the kind is no
      // longer 'Submitting', and their outcome stands.
      return become(kind === 'Submitting' ? { kind: 'SubmissionFailed', error: undefined } : undefined);
    case 'DismissError':
      return become(kind === 'SubmissionFailed' ? { kind: 'Editing' } : undefined);
    case 'DismissResult':
      // Clears a success as well, where `DismissError` leaves it standing.
      return become(kind === 'SubmissionFailed' || kind === 'Submitted' ? { kind: 'Editing' } : undefined);
    case 'MapError':
      return become(mapError(state.formStatus, action.map));
    case 'Reset':
      return { state: initialState(rules, action.input) };
  }
}

/** How a form goes from one state to the next. */
export const FormStates = { initialFieldsStatuses, initialState, validateForm, transition };
