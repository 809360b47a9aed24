import type { MutationError } from '#/graphql/fragments/common.generated';

type Payload = { result?: unknown; errors?: unknown };

/** Every mutation asks for one field, whose payload holds `result` and `errors`. */
function get(data: unknown): Payload | undefined {
  const [payload] = Object.entries(data ?? {}).flatMap(([name, value]) =>
    name === '__typename' ? [] : [value],
  );
  return payload ?? undefined;
}

/** An answer that is no answer to what was asked. */
class Unreadable extends Error {
  override name = 'UnreadableAnswer';
}

/** No payload means that nothing speaks against the change. */
function getErrors(data: unknown): MutationError[] {
  const payload = get(data);
  if (payload === undefined) return [];
  if (!Array.isArray(payload.errors)) throw new Unreadable('The payload holds no list of errors');
  return payload.errors;
}

/**
 * What the server says against a queued change. Nothing at all when it has not dealt with the change yet: it only
 * reports an error, or the session has run out.
 */
function getVerdict(data: unknown): MutationError[] | undefined {
  const errors = get(data)?.errors;
  if (!Array.isArray(errors) || errors.some((error) => error?.type === 'unauthorized')) return undefined;
  return errors;
}

/** The `getErrors` of a change that only counts as made when its result comes back. */
function requireResult(data: unknown): MutationError[] {
  const errors = getErrors(data);
  if (errors.length > 0 || get(data)?.result) return errors;
  return [{ __typename: 'MutationError', type: 'no_result', fullMessage: null, attribute: null }];
}

export const MutationPayload = { get, getErrors, getVerdict, requireResult, Unreadable };
