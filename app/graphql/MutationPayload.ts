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

export const MutationPayload = { get, getErrors, Unreadable };
