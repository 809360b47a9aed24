import type { ValidationResult } from '#/form/engine/Validation';

type FieldsOf<Input> = Extract<keyof Input, string>;
type Check<Input, Position extends unknown[]> = (
  ...at: [input: Input, ...position: Position]
) => ValidationResult<unknown>;

/** The rules of a list whose entries have fields of their own. */
type EntryRules<Input, Entry> = {
  /** What one entry is called: `user` for a list `users`. */
  entry: string;
  fields: { [Field in FieldsOf<Entry>]: Check<Input, [index: number]> | undefined };
};

/** One member for each field: its check, `undefined` where anything goes, or the rules of its entries. */
export type FormRules<Input> = {
  [Field in FieldsOf<Input>]:
    | Check<Input, []>
    | undefined
    | (Input[Field] extends readonly (infer Entry)[] ? EntryRules<Input, Entry> : never);
};

/** Makes the compiler complain of members that no field has. */
export type OnlyFields<Input, Rules> = { [Field in Exclude<keyof Rules, keyof Input>]: never };

type ListsOf<Rules> = {
  [Field in keyof Rules]: Rules[Field] extends { entry: string } ? Field : never;
}[keyof Rules];
type PlainOf<Rules> = Extract<Exclude<keyof Rules, ListsOf<Rules>>, string>;

/** The value that a check lets through can be narrower than the field's own. */
type Checked<Rule, Value> = Rule extends (...at: never[]) => ValidationResult<infer Output> ? Output : Value;
type At<Item, Key> = Key extends keyof Item ? Item[Key] : never;
type EntryOf<List> = List extends readonly (infer Entry)[] ? Entry : never;
type CheckedRecord<Rules, Value> = { [Field in keyof Value]: Checked<At<Rules, Field>, Value[Field]> };

type FormOutput<Input, Rules> = {
  [Field in keyof Input]: At<Rules, Field> extends { fields: infer Fields }
    ? CheckedRecord<Fields, EntryOf<Input[Field]>>[]
    : Checked<At<Rules, Field>, Input[Field]>;
};

/** `Hidden` results are known, but nobody is told yet. */
export type FieldStatus<Value = unknown> =
  'Untouched' | { readonly result: ValidationResult<Value>; readonly visibility: 'Shown' | 'Hidden' };

type FieldsStatuses<Rules> = {
  readonly [Field in keyof Rules]: Rules[Field] extends { fields: infer Fields }
    ? readonly { readonly [EntryField in keyof Fields]: FieldStatus }[]
    : FieldStatus;
};

export type FormStatus =
  | { readonly kind: 'Editing' }
  /** `failure` is that of the submission before. */
  | { readonly kind: 'Submitting'; readonly failure?: { readonly error: unknown } }
  | { readonly kind: 'Submitted' }
  | { readonly kind: 'SubmissionFailed'; readonly error: unknown };

export type FormState<Input, Rules> = {
  readonly input: Input;
  /** What it would be if nobody had entered anything: the initial input, with what the form has proposed by itself. */
  readonly proposedInput: Input;
  readonly fieldsStatuses: FieldsStatuses<Rules>;
  readonly formStatus: FormStatus;
  readonly submissionStatus: 'NeverSubmitted' | 'Attempted';
};

/** Makes the next input of the current one and a value. */
type Apply<Input, Value> = (input: Input, value: Value) => Input;

type UpdateField<Input, Value> = {
  /** Puts the value into the field. */
  (value: Value): void;
  /** For a change that is more than that. */
  <Given>(apply: Apply<Input, Given>, value: Given): void;
};
type UpdateEntryField<Input, Value> = {
  (index: number, value: Value): void;
  <Given>(index: number, apply: Apply<Input, Given>, value: Given): void;
};

type PlainMembers<Input, Rules> = {
  [Field in PlainOf<Rules> as `update${Capitalize<Field>}`]: UpdateField<Input, At<Input, Field>>;
} & { [Field in PlainOf<Rules> as `blur${Capitalize<Field>}`]: () => void } & {
  [Field in PlainOf<Rules> as `${Field}Result`]:
    | ValidationResult<Checked<Rules[Field], At<Input, Field>>>
    | undefined;
};

type ListMembers<Entry, Name extends string> = { [_ in `add${Capitalize<Name>}`]: (entry: Entry) => void } & {
  [_ in `remove${Capitalize<Name>}`]: (index: number) => void;
};

type EntryMembers<Input, Entry, Name extends string, Fields> = {
  [Field in keyof Fields & string as `update${Capitalize<Name>}${Capitalize<Field>}`]: UpdateEntryField<
    Input,
    At<Entry, Field>
  >;
} & {
  [Field in keyof Fields & string as `blur${Capitalize<Name>}${Capitalize<Field>}`]: (index: number) => void;
} & {
  [Field in keyof Fields & string as `${Name}${Capitalize<Field>}Result`]: (
    index: number,
  ) => ValidationResult<Checked<Fields[Field], At<Entry, Field>>> | undefined;
};

type MembersOfLists<Input, Rules> = {
  [Field in ListsOf<Rules>]: Rules[Field] extends { entry: infer Name extends string; fields: infer Fields }
    ? ListMembers<EntryOf<At<Input, Field>>, Name> &
        EntryMembers<Input, EntryOf<At<Input, Field>>, Name, Fields>
    : never;
}[ListsOf<Rules>];

type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

type SubmissionCallbacks<Input> = {
  /** Every field counts as untouched again. Takes the record as the server has it now. */
  notifyOnSuccess: (input?: Input) => void;
  /** Gives the input back to the person. */
  notifyOnFailure: (error?: unknown) => void;
  reset: () => void;
  dismissSubmissionResult: () => void;
};

/** Gets what the checks let through. */
export type SubmitHandler<Input, Output> = (output: Output, callbacks: SubmissionCallbacks<Input>) => unknown;

type CommonMembers<Input> = {
  input: Input;
  status: FormStatus;
  submitting: boolean;
  /** Whether any field was changed or left. */
  dirty: () => boolean;
  /** Whether something that somebody has entered would be lost. */
  hasInput: () => boolean;
  valid: () => boolean;
  submit: () => void;
  dismissSubmissionError: () => void;
  dismissSubmissionResult: () => void;
  mapSubmissionError: (map: (error: unknown) => unknown) => void;
  /** For what the form proposes by itself: the fields stay untouched. A function gets the newest input. */
  prefill: (values: Partial<Input> | ((input: Input) => Partial<Input>)) => void;
  reset: () => void;
};

/** What a screen draws its form with: `updateName`, `blurName`, `nameResult` for a field `name`, and so on. */
type FormHandle<Input, Rules> = CommonMembers<Input> &
  PlainMembers<Input, Rules> &
  ([ListsOf<Rules>] extends [never] ? unknown : Intersection<MembersOfLists<Input, Rules>>);

export type FormModule<Input, Rules> = {
  validators: Rules;
  initialFieldsStatuses: (input: Input) => FieldsStatuses<Rules>;
  initialState: (input: Input) => FormState<Input, Rules>;
  /** Gives no output when a check failed. */
  validateForm: (
    input: Input,
    fieldsStatuses: FieldsStatuses<Rules>,
  ) => { fieldsStatuses: FieldsStatuses<Rules>; output: FormOutput<Input, Rules> | undefined };
  /**
   * Opens the form on a screen. A handler that gives a promise, as a mutation does, has failed when it ends without
   * a report.
   */
  useForm: (
    initialInput: Input,
    onSubmit: SubmitHandler<Input, FormOutput<Input, Rules>>,
  ) => FormHandle<Input, Rules>;
};
