import isEqual from 'fast-deep-equal';
import { useEffect, useMemo, useRef } from 'react';
import { type EditRules, Edits } from '#/form/engine/Edits';
import { type AnyForm, type FormOf, untilClosed } from '#/form/engine/useClosingForm';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { useServerCheck } from '#/graphql/useServerCheck';
import { useLeave } from '#/navigation/api/useLeave';

export type EditableForm<Input> = AnyForm & {
  input: Input;
  prefill: (values: (input: Input) => Partial<Input>) => void;
};

/** Gives nothing when there was no answer, and null for a record that is gone, so that the server's refusal says so. */
type ReadNewest<Stored> = <Data, Variables>(
  query: GraphQLDocument<Data, Variables>,
  variables: Variables,
  find: (data: Data) => Stored | null | undefined,
) => Promise<Stored | null | undefined>;

/** Names the fields of the form, and those that are sent. */
type Together<Input, Sent> = { together: readonly (readonly (keyof (Input & Sent) & string)[])[] };

type Times<Input> = { [Field in keyof Input]-?: Input[Field] extends Date ? Field : never }[keyof Input];

/** Two people who each move one end of a period would make one that neither meant: a form with times has to name them. */
export type PeriodRules<Input, Sent> = [Times<Input>] extends [never] ? unknown : Together<Input, Sent>;

type Rules<Input, Sent> = Pick<EditRules<Input>, 'lists'> & Partial<Together<Input, Sent>>;

export type Edit<Stored, Input, Sent> = Rules<Input, Sent> & {
  /** What the form shows of the record. */
  toInput: (stored: Stored) => Input;
  /** What the server is told of the form. Only what the person has changed of it comes to `save`. */
  toSent?: (input: Input) => Sent;
  /** Where the server takes a list as a whole: reads the record right before it is changed. */
  readNewest?: (read: ReadNewest<Stored>) => Promise<Stored | null | undefined>;
  /**
   * Gives the mutation's promise, and calls `close` once the record is saved: with `go`, to end on another screen.
   * `newest` is the record as last read, and its input with the changes in it.
   */
  save: (
    changes: Partial<Sent>,
    close: (go?: () => void) => void,
    newest: { stored: Stored; input: Input },
  ) => Promise<unknown>;
  /** For a page that doesn't close when it is saved. */
  staysOpen?: boolean;
};

/** `attempted` is the input with what earlier attempts may have stored of it, though their answers were lost. */
type Known<Stored, Input> = { stored: Stored; input: Input; attempted?: Input | undefined };

/**
 * The form that changes a stored record. It shows at once with what is known, and follows every newer version of the
 * record in all that the person hasn't changed. Saving sends the person's changes and nothing else.
 */
export function useEditForm<
  Stored,
  Input extends object,
  Output,
  Handle extends EditableForm<Input>,
  Sent extends object,
>(
  definition: FormOf<Input, Output, Handle>,
  stored: Stored,
  edit: Edit<Stored, NoInfer<Input>, Sent> & PeriodRules<NoInfer<Input>, Sent>,
): Handle {
  const {
    toInput,
    toSent,
    readNewest,
    save,
    staysOpen = false,
    ...rules
  } = edit as Edit<Stored, Input, Sent>;
  const leave = useLeave();
  const check = useServerCheck();
  const read: ReadNewest<Stored> = async (query, variables, find) => {
    const answer = await check(query, variables);
    return answer && (find(answer) ?? null);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same record always gives the same input
  const initialInput = useMemo(() => toInput(stored), [stored]);
  /** What the person's changes are measured against. */
  const known = useRef<Known<Stored, Input>>({ stored, input: initialInput });
  /** What earlier attempts have sent. It may be stored, though the answer was lost. */
  const tried = useRef<Partial<Sent>>({});
  function changesOf(before: Sent, after: Sent): Partial<Sent> {
    const takenBack = Edits.difference({ ...after, ...tried.current }, after, rules);
    const changes = { ...Edits.difference(before, after, rules), ...takenBack };
    tried.current = { ...tried.current, ...changes };
    return changes;
  }

  const form: Handle = definition.useForm(initialInput, async (output, { notifyOnSuccess }) => {
    const before = known.current;
    const mine = checked(before.input, form.input, output);
    // What the person has taken back since an attempt is a change as well.
    const from = before.attempted ? Edits.merge(mine, before.input, before.attempted, rules) : before.input;
    const newest = readNewest ? await readNewest(read) : before.stored;
    if (newest === undefined) return;
    const theirs =
      newest === null || newest === before.stored ? before : { stored: newest, input: toInput(newest) };
    const input = Edits.merge(from, mine, theirs.input, rules);
    const changes = toSent ? changesOf(toSent(theirs.input), toSent(input)) : {};
    const now = known.current;
    known.current = {
      ...now,
      attempted: Edits.merge(before.input, mine, now.attempted ?? now.input, rules),
    };
    const close = (go?: () => void) => {
      notifyOnSuccess();
      tried.current = {};
      known.current = { ...known.current, attempted: undefined };
      if (staysOpen) go?.();
      else leave(go);
    };
    await save(changes, close, { stored: theirs.stored, input });
  });

  const { prefill } = form;
  useEffect(() => {
    const before = known.current;
    if (before.stored === stored) return;
    const attempted = before.attempted && Edits.merge(before.input, before.attempted, initialInput, rules);
    known.current = { stored, input: initialInput, attempted };
    prefill((mine) => Edits.merge(before.input, mine, initialInput, rules));
  });
  return staysOpen ? form : untilClosed(form);
}

/** What the checks have made of the person's changes. They may also tidy up a stored value that nobody has touched. */
function checked<Input extends object>(before: Input, input: Input, output: unknown): Input {
  const fields = Object.keys(input) as (keyof Input)[];
  const untouched = fields.filter((field) => isEqual(before[field], input[field]));
  return { ...(output as Input), ...Object.fromEntries(untouched.map((field) => [field, before[field]])) };
}
