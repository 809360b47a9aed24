// biome-ignore-all lint/correctness/noComponentHookFactories: accessors are made once, when their module loads
import { useCallback } from 'react';
import type { MutateArguments, NorkMutation } from '#/graphql/NorkMutation';
import { RandomId } from '#/graphql/RandomId';

type Accessor<Data, Input, Result> = ReturnType<typeof NorkMutation.Make<Data, { input: Input }, Result>>;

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
  let failed: { input: string; key: string } | undefined;

  function useSentOnce(options?: Parameters<typeof accessor.use>[0]) {
    const [mutate, loading] = accessor.use(options);
    const send = useCallback(
      (call: MutateArguments<Data, { input: Input }, Result>) => {
        const input = JSON.stringify(call.variables.input);
        const key = failed?.input === input ? failed.key : RandomId.make();
        failed = undefined;
        return mutate({
          ...call,
          variables: { input: { ...call.variables.input, clientMutationId: key } },
          onFailure() {
            failed = { input, key };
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
