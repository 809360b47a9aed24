// biome-ignore-all lint/correctness/noComponentHookFactories: accessors are made once, when their module loads
import { useCallback } from 'react';
import type { MutateArguments, NorkMutation } from '#/graphql/NorkMutation';
import { RandomId } from '#/graphql/RandomId';

type Accessor<Data, Input, Result> = ReturnType<typeof NorkMutation.Make<Data, { input: Input }, Result>>;

/** Later, the same input is a new wish: what was made may have been used, or cancelled, since. */
const retryTime = 5 * 60_000;

/**
 * For a mutation that creates something. When its answer was lost, the same input goes out under the same key, and the
 * server answers with what it has made already.
 *
 *     export const OfferShiftNorkMutation = sentOnce(NorkMutation.Make({ Mutation: OfferShiftMutation }));
 */
export function sentOnce<Data, Input extends { clientMutationId?: string | null | undefined }, Result>(
  accessor: Accessor<Data, Input, Result>,
): Accessor<Data, Input, Result> {
  // Not a screen's own: the retry may come from one that was closed and opened again.
  let failed: { input: string; key: string; at: number } | undefined;

  function useSentOnce(options?: Parameters<typeof accessor.use>[0]) {
    const [mutate, loading] = accessor.use(options);
    const send = useCallback(
      (call: MutateArguments<Data, { input: Input }, Result>) => {
        const input = JSON.stringify(call.variables.input);
        const isRetry = failed?.input === input && Date.now() - failed.at < retryTime;
        const key = isRetry && failed ? failed.key : RandomId.make();
        failed = undefined;
        return mutate({
          ...call,
          variables: { input: { ...call.variables.input, clientMutationId: key } },
          onFailure() {
            failed = { input, key, at: Date.now() };
            call.onFailure?.();
          },
        });
      },
      [mutate],
    );
    return [send, loading] as const;
  }
  return { ...accessor, use: useSentOnce };
}
