/*
 * Turns a table of rules into a React hook whose result has members named after the fields:
 * actions that change the form, and results for a screen to draw. The actions dispatch to
 * `FormStates.transition`, which works out the next state, while `FormReducer` holds that state
 * and runs its effects after the drawing. A submission takes the same path: the transition checks
 * the input and returns an effect that calls `send`, which calls the screen's handler and
 * dispatches how it ended.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { Edits } from '#/form/engine/Edits';
import { FormReducer } from '#/form/engine/FormReducer';
import {
  type AnyInput,
  type AnyRules,
  type AnyState,
  type FormAction,
  FormStates,
  fieldKey,
} from '#/form/engine/FormStates';
import type { FieldStatus, FormModule, FormRules, OnlyFields, SubmitHandler } from '#/form/engine/FormTypes';
import { FieldError } from '#/form/fields/FieldError';
import { navigate } from '#/navigation/api/navigate';
import { crashReports } from '#/platform/crashReports';
import { turningWheels } from '#/platform/turningWheels';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';

const { capitalize } = SharedUtils.StringEx;

type Dispatch = (action: FormAction) => void;
type Members = { [name: string]: unknown };
type Replace = (input: AnyInput, value: unknown) => AnyInput;

/** A lone value goes into its field; a function comes with the value that it is to be applied to. */
function updater(dispatch: Dispatch, key: string, replace: Replace) {
  return (...[first, second]: unknown[]) => {
    // `updateName('Ann')` stores 'Ann' by way of `replace`; `updateName(add, 3)` makes the next
    // input with `add(input, 3)`. A function as first argument is therefore called, not stored.
    const [apply, value] = typeof first === 'function' ? [first as Replace, second] : [replace, first];
    // `apply` runs in the transition, on the input held by then, so two updates in one event build
    // on each other instead of the second undoing the first.
    dispatch({ type: 'Change', key, apply: (input) => apply(input, value) });
  };
}

function replaceInEntry(list: string, index: number, field: string): Replace {
  return (input, value) => {
    const entries = input[list] as AnyInput[];
    // The entry is copied before its field is set, because the old one still belongs to the state
    // before.
    const entry = { ...entries[index], [field]: value };
    return { ...input, [list]: SharedUtils.ArrayEx.replaceAt(entries, index, entry) };
  };
}

/** What changes the fields. These stay the same functions for the life of the form. */
function makeFieldActions(rules: AnyRules, dispatch: Dispatch): Members {
  const actions: Members = {};
  for (const [name, rule] of Object.entries(rules)) {
    // A plain field has a function or `undefined` as its rule; an object means a list.
    if (typeof rule !== 'object') {
      actions[`update${capitalize(name)}`] = updater(dispatch, name, (input, value) => ({
        ...input,
        [name]: value,
      }));
      actions[`blur${capitalize(name)}`] = () => dispatch({ type: 'Blur', key: name });
      continue;
    }
    // Members are named after the entry, but actions carry the list: `users` with the entry `user`
    // gives `addUser`, which dispatches `list: 'users'`.
    const entryName = capitalize(rule.entry);
    actions[`add${entryName}`] = (entry: unknown) => dispatch({ type: 'AddEntry', list: name, entry });
    actions[`remove${entryName}`] = (index: number) => dispatch({ type: 'RemoveEntry', list: name, index });
    for (const field of Object.keys(rule.fields)) {
      const key = (index: number) => fieldKey(name, index, field);
      // The index is known only at the call, so the updater is made then. `change` holds either a
      // value, or a function and its value.
      actions[`update${entryName}${capitalize(field)}`] = (index: number, ...change: unknown[]) =>
        updater(dispatch, key(index), replaceInEntry(name, index, field))(...change);
      actions[`blur${entryName}${capitalize(field)}`] = (index: number) =>
        dispatch({ type: 'Blur', key: key(index) });
    }
  }
  return actions;
}

function shownResult(status: FieldStatus | undefined) {
  return status === undefined || status === 'Untouched' || status.visibility === 'Hidden'
    ? undefined
    : status.result;
}

function makeResults(rules: AnyRules, statuses: AnyState['fieldsStatuses']): Members {
  const results: Members = {};
  for (const [name, rule] of Object.entries(rules)) {
    const status = statuses[name];
    if (typeof rule !== 'object') {
      results[`${name}Result`] = shownResult(status as FieldStatus);
      continue;
    }
    const entries = status as readonly { [field: string]: FieldStatus }[];
    for (const field of Object.keys(rule.fields)) {
      // An index without an entry, such as 2 in a list of two, gives `undefined`, just like a
      // hidden result.
      results[`${rule.entry}${capitalize(field)}Result`] = (index: number) =>
        shownResult(entries[index]?.[field]);
    }
  }
  return results;
}

/**
 * Goes by statuses, not values: a field that was left counts, and so do the fields that a refused
 * submission has checked.
 */
function isDirty(statuses: AnyState['fieldsStatuses']): boolean {
  return Object.values(statuses).some((status) =>
    Array.isArray(status)
      ? status.some((entry) => Object.values(entry).some((field) => field !== 'Untouched'))
      : status !== 'Untouched',
  );
}

function isPromise(value: unknown): value is PromiseLike<unknown> {
  return typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
}

/** A page over the tabs closes when a push message or a link opens its screen. */
const isOverTabs = () => navigate.ref.isReady() && (navigate.ref.getRootState()?.index ?? 0) > 0;

type Latest = { initialInput: AnyInput; onSubmit: SubmitHandler<AnyInput, AnyInput> };

/** What concerns the form as a whole. `getLatest` gives what the screen passed when it was last drawn. */
function makeFormActions(dispatch: Dispatch, getLatest: () => Latest) {
  const reset = () => dispatch({ type: 'Reset', input: getLatest().initialInput });
  const dismissSubmissionResult = () => dispatch({ type: 'DismissResult' });
  // Numbers the submissions so that a late promise can't end a newer one. Say the first reports a
  // failure and the person submits again: when the first promise settles, 1 is no longer equal to
  // 2, and the second goes on.
  let submissions = 0;

  async function send(output: AnyInput) {
    const submission = ++submissions;
    FlashMessage.clearErrors();
    try {
      const sending = getLatest().onSubmit(output, {
        notifyOnSuccess: (input) => dispatch({ type: 'Succeed', input }),
        notifyOnFailure: (error) => dispatch({ type: 'Fail', error }),
        reset,
        dismissSubmissionResult,
      });
      // Without a promise there is no end to wait for: the form stays `Submitting` until the
      // handler calls one of its callbacks.
      if (!isPromise(sending)) return;
      await sending;
    } catch (error) {
      // Catches both a handler that throws at once and a promise that rejects. Either way the code
      // goes on to `End`, so the form doesn't stay locked.
      crashReports.report(error);
      FlashMessage.showDefaultError();
    }
    if (submission === submissions) dispatch({ type: 'End' });
  }

  return {
    // Reads no input itself: the transition checks what the form holds when the action arrives.
    submit: () =>
      turningWheels.afterRest(() =>
        dispatch({ type: 'Submit', onSubmit: send, onInvalid: FieldError.scrollToFirst }),
      ),
    reset,
    // A plain record becomes a function too, since the transition applies it to two inputs.
    prefill: (values: AnyInput | ((input: AnyInput) => AnyInput)) =>
      dispatch({ type: 'Prefill', getValues: typeof values === 'function' ? values : () => values }),
    dismissSubmissionResult,
    dismissSubmissionError: () => dispatch({ type: 'DismissError' }),
    mapSubmissionError: (map: (error: unknown) => unknown) => dispatch({ type: 'MapError', map }),
  };
}

function useAnyForm(rules: AnyRules, initialInput: AnyInput, onSubmit: Latest['onSubmit']) {
  const latest = useRef<Latest>({ initialInput, onSubmit });
  // Runs after each drawing, and before the effects of `FormReducer`, so `send` finds the handler
  // that belongs to the screen as drawn.
  useLayoutEffect(() => {
    latest.current = { initialInput, onSubmit };
  });
  // `initialInput` counts for the first state only; a different one later has no effect until
  // `reset`.
  const [state, dispatch] = FormReducer.use(
    (before: AnyState, action: FormAction) => FormStates.transition(rules, before, action),
    () => FormStates.initialState(rules, initialInput),
  );
  // Made once, which keeps the functions the same and lets `submissions` go on counting. Anything
  // that changes between drawings has to come through `latest`.
  const [actions] = useState(() => ({
    ...makeFieldActions(rules, dispatch),
    ...makeFormActions(dispatch, () => latest.current),
  }));
  const { input, proposedInput, formStatus, fieldsStatuses } = state;
  // A field that was only left, or changed back, has nothing to lose.
  const hasChanges =
    isDirty(fieldsStatuses) && Object.keys(Edits.difference(proposedInput, input)).length > 0;
  UnsavedInput.useHold(hasChanges && isOverTabs());
  return {
    ...actions,
    ...makeResults(rules, fieldsStatuses),
    input,
    status: formStatus,
    submitting: formStatus.kind === 'Submitting',
    dirty: () => isDirty(fieldsStatuses),
    hasInput: () => hasChanges,
    // Runs the checks of untouched fields at each call, but drops the statuses that come of it, so
    // asking reveals no error.
    valid: () => FormStates.validateForm(rules, input, fieldsStatuses).output !== undefined,
  };
}

/**
 * Declares a form: one member for each field, in which an error is hidden until the person tries to submit.
 *
 *     type JobSiteInput = { name: string; note: string };
 *     export const JobSiteForm = FormEngine.Make<JobSiteInput>()({
 *       name: ({ name }) => Validation.String.nonEmpty(name, t('name')),
 *       note: undefined,
 *     });
 *     const form = JobSiteForm.useForm({ name: '', note: '' }, save);
 */
function Make<Input>() {
  // Two calls, because TypeScript can't infer `Rules` in a call that names `Input` explicitly.
  return <const Rules extends FormRules<Input>>(validators: Rules & OnlyFields<Input, Rules>) => {
    const rules = validators as unknown as AnyRules;
    const form: unknown = {
      validators,
      initialFieldsStatuses: FormStates.initialFieldsStatuses.bind(undefined, rules),
      initialState: FormStates.initialState.bind(undefined, rules),
      validateForm: FormStates.validateForm.bind(undefined, rules),
      useForm: useAnyForm.bind(undefined, rules),
    };
    // The compiler can't compare the built members with `FormModule`. Names made in
    // `makeFieldActions` and `makeResults` must be kept in step with `FormTypes` by hand.
    return form as FormModule<Input, Rules>;
  };
}

export const FormEngine = { Make };
