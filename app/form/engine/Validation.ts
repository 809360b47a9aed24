import { typedText } from '#/core/typedText';
import { currentLanguage, inSentence, type TextKey, t } from '#/i18n/I18n';

/** What a check says of a value: fine, with the value to go on with, or not, with words for the person. */
export type ValidationResult<Value> =
  { readonly ok: true; readonly value: Value } | { readonly ok: false; readonly message: string };

const ok = <Value>(value: Value): ValidationResult<Value> => ({ ok: true, value });
const error = (message: string): ValidationResult<never> => ({ ok: false, message });

type Kind =
  Extract<TextKey, `form.validations.${string}.long`> extends `form.validations.${infer Name}.long`
    ? Name
    : never;

/** The caller's own message, else one that names the field, else a word or two. */
function fail(kind: Kind, fieldName: string | undefined, message: string | undefined, number = 0) {
  if (message !== undefined) return error(message);
  if (fieldName === undefined) return error(t(`form.validations.${kind}.short`, { number }));
  const text = t(`form.validations.${kind}.long`, { fieldName: inSentence(fieldName), number });
  // "An employee". A "u" goes either way, and is left alone: "a user".
  return error(currentLanguage() === 'en' ? text.replace(/ a (?=[aeio])/, ' an ') : text);
}

/** Takes time in proportion to the text: it runs on every keystroke. */
const emailRegex = /^[^@\s\\:]+@[^@\s\\:]+\.[^@\W\\:]+$/;
const phoneRegex = /^(\+[0-9]{2})*[0-9]{9,11}$/;

function matching(regex: RegExp, kind: Kind) {
  return (text: string, fieldName?: string, message?: string) =>
    regex.test(text) ? ok(text) : fail(kind, fieldName, message);
}

const email = (text: string, fieldName?: string, message?: string) =>
  matching(emailRegex, 'string.email')(typedText(text), fieldName, message);
const phone = matching(phoneRegex, 'string.phone');

/**
 * Ready-made checks: the value first, then the field's translated name and a message of one's own.
 *
 *     name: ({ name }) => Validation.String.nonEmpty(name, t('name')),
 */
export const Validation = {
  ok,
  error,
  String: {
    emailRegex,
    phoneRegex,
    nonEmpty: (text: string, fieldName?: string, message?: string) =>
      text === '' ? fail('string.nonEmpty', fieldName, message) : ok(text),
    email,
    phone,
    emailOrPhoneNumber: (text: string, fieldName?: string) =>
      emailRegex.test(typedText(text)) ? email(text) : phone(typedText(text), fieldName),
  },
  Array: {
    nonEmpty: <Item>(list: readonly Item[], fieldName?: string, message?: string) =>
      list.length === 0 ? fail('array.nonEmpty', fieldName, message) : ok(list),
  },
  Option: {
    nonNone: <Value>(value: Value, fieldName?: string, message?: string) =>
      value == null ? fail('option.nonNone', fieldName, message) : ok<NonNullable<Value>>(value),
  },
  Int: {
    greaterThan: (value: number, number: number, fieldName?: string, message?: string) =>
      value > number ? ok(value) : fail('int.greater_than', fieldName, message, number),
    lessThan: (value: number, number: number, fieldName?: string, message?: string) =>
      value < number ? ok(value) : fail('int.less_than', fieldName, message, number),
  },
};
