// biome-ignore-all lint/correctness/noComponentHookFactories: accessors are made once, when their module loads
import {
  type ApolloCache,
  type ApolloClient,
  CombinedGraphQLErrors,
  type ErrorLike,
  type OperationVariables,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Constants } from '#/core/Constants';
import { FlashMessage } from '#/core/FlashMessage';
import { FlashMessageHosts, type FlashMessageRequest } from '#/core/FlashMessageHosts';
import type { MutationError } from '#/graphql/fragments/common.generated';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';
import { MutationPayload } from '#/graphql/MutationPayload';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';
import type { RootField } from '#/graphql/QueryBuilder';
import { RandomId } from '#/graphql/RandomId';
import { safely } from '#/graphql/safely';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';

export type NorkContext = {
  /** Puts the mutation into the offline queue under this id. */
  operationId?: string;
  /** A second change that is queued in the same write: the device keeps both or neither. */
  alongWith?: { id: string; name: string; variables: object };
  /** The queued change is on the device, and shows. */
  onKept?: () => void;
  noRetry?: boolean;
  /** Holds the mutation until the server has heard of the punches that were just made. */
  waitsForPunches?: boolean;
  showFlashMessageOnError?: boolean;
};

/** Every watched query of this name, or one query with exact variables, watched or not. */
type RefetchQuery = string | { query: GraphQLDocument<unknown, never>; variables?: object };

type MutationOptions<Data, Variables> = {
  /** A whole answer that shows at once and goes when the real one comes. Its new records need optimistic ids. */
  optimisticResponse?: (variables: Variables) => Data;
  refetchQueries?: RefetchQuery[];
  awaitRefetchQueries?: boolean;
  /** Brings cached lists up to date, for the optimistic answer and for the real one. Not run for a refused change. */
  update?: (cache: ApolloCache, data: Data, variables: Variables) => void;
  /**
   * Mutations with the same `serializationKey` are sent one after the other. What has `mayRepeat` is sent again by itself
   * after a lost answer, if that agrees.
   */
  context?: { norkContext?: NorkContext; serializationKey?: string; mayRepeat?: () => Promise<boolean> };
  fetchPolicy?: 'network-only' | 'no-cache';
};

export type MutateArguments<Data, Variables, Result> = MutationOptions<Data, Variables> & {
  variables: Variables;
  /** The change is made. */
  onCompleted?: (result: Result | undefined) => void;
  /** The server refused the change. The banner with the first error is shown already. */
  onError?: (errors: MutationError[]) => void;
  /** Nobody knows whether the change was made: the request failed. The banner is shown already. */
  onFailure?: () => void;
  /** False keeps a refusal out of the banner, for a screen that shows the errors itself. */
  showErrors?: boolean;
  /** False keeps failures quiet. */
  showFlashMessageOnError?: boolean;
};

type ResultOf<Data> =
  NonNullable<RootField<Data>> extends { result: infer Result } ? NonNullable<Result> : unknown;

/** The server answered, and said nothing at all. */
class EmptyAnswer extends Error {
  override name = 'EmptyAnswer';
}

type Config<Data, Variables, Result> = {
  Mutation: GraphQLDocument<Data, Variables>;
  /** The payload's `result`, unless given. */
  getResult?: (data: Data) => Result | null | undefined;
  /** The payload's `errors`, unless given. */
  getErrors?: (data: Data) => MutationError[];
};

/** What the client makes of the records and functions of a call. */
function toClientOptions<Data, Variables, Result>(
  { Mutation, getErrors = MutationPayload.getErrors }: Config<Data, Variables, Result>,
  {
    variables,
    optimisticResponse,
    update,
    refetchQueries,
    ...options
  }: MutateArguments<Data, Variables, Result>,
): ApolloClient.MutateOptions<Wire<Data>, OperationVariables> {
  return {
    mutation: Mutation as GraphQLDocument<Data, OperationVariables>,
    variables: GraphQLVariables.withoutAbsent(variables) as OperationVariables,
    optimisticResponse: optimisticResponse && (GraphQLRecords.write(optimisticResponse(variables)) as never),
    refetchQueries: refetchQueries?.map((entry) =>
      typeof entry === 'string'
        ? entry
        : { query: entry.query, variables: GraphQLVariables.withoutAbsent(entry.variables ?? {}) },
    ) as ApolloClient.MutateOptions['refetchQueries'],
    awaitRefetchQueries: options.awaitRefetchQueries,
    context: options.context,
    fetchPolicy: options.fetchPolicy,
    update:
      update &&
      // What was sent is sent: a list that can't be corrected is no failure of the change.
      ((cache, { data: wire }) =>
        safely(() => {
          const data = GraphQLRecords.read(wire as Wire<Data> | undefined);
          if (data && getErrors(data).length === 0) update(cache, data, variables);
        })),
  };
}

function showsFlash({ showFlashMessageOnError, context }: MutateArguments<never, never, never>): boolean {
  return showFlashMessageOnError ?? context?.norkContext?.showFlashMessageOnError ?? true;
}

/**
 * An accessor for a mutation. Each call ends in one of three ways: made, refused or failed.
 *
 *     export const CreateJobSiteNorkMutation = NorkMutation.Make({ Mutation: CreateJobSiteMutation });
 *     const [createJobSite, creating] = CreateJobSiteNorkMutation.use();
 *     createJobSite({ variables: { input }, onCompleted: close });
 */
function Make<Data, Variables, Result = ResultOf<Data>>(config: Config<Data, Variables, Result>) {
  const getErrors = config.getErrors ?? MutationPayload.getErrors;
  const getResult = config.getResult ?? ((data: Data) => MutationPayload.get(data)?.result as Result | null);

  /** Gives the error banner that the call ended with. */
  async function send(
    client: ApolloClient,
    call: MutateArguments<Data, Variables, Result>,
  ): Promise<FlashMessageRequest | undefined> {
    const { onCompleted, onError, onFailure, showErrors = true } = call;
    const showFlash = showsFlash(call as never);
    try {
      const answer = await client.mutate(toClientOptions(config, call));
      // The queue goes on with it, and nobody waits any longer.
      if (answer.error instanceof LeftToQueue) return;

      const data = GraphQLRecords.read((answer.data ?? undefined) as Wire<Data> | undefined);
      if (answer.error || !data) {
        onFailure?.();
        return handleError(
          answer.error ?? new EmptyAnswer('The answer held no data and no error'),
          showFlash,
        );
      }
      const errors = getErrors(data);
      if (errors.length === 0) return void onCompleted?.(getResult(data) ?? undefined);
      const banner = showErrors ? FlashMessage.showErrors(errors) : undefined;
      onError?.(errors);
      return banner;
    } catch (exception) {
      const banner =
        exception instanceof MutationPayload.Unreadable
          ? handleError(exception, showFlash)
          : handleException(exception);
      onFailure?.();
      return banner;
    }
  }

  // Not a screen's own: the retry may come from one that was closed and opened again.
  let errorBanner: FlashMessageRequest | undefined;

  function useNorkMutate(options?: MutationOptions<Data, Variables>) {
    const client = useApolloClient();
    const [loading, setLoading] = useState(false);
    const latest = useRef({ call: 0, options });
    useEffect(() => {
      latest.current.options = options;
    });

    const norkMutate = useCallback(
      async (call: MutateArguments<Data, Variables, Result>) => {
        const number = ++latest.current.call;
        setLoading(true);
        // The error of the last attempt would go on standing over a retry that has worked.
        FlashMessageHosts.clear((banner) => banner === errorBanner);
        const banner = await send(client, { ...latest.current.options, ...call });
        // A call that was made before the error came is no retry, and leaves its banner for one.
        if (banner) errorBanner = banner;
        if (latest.current.call === number) setLoading(false);
      },
      [client],
    );
    return [norkMutate, loading] as const;
  }

  return { Mutation: config.Mutation, use: useNorkMutate };
}

/** A request that failed as a whole. What the connection can cause is not worth a crash report. */
function handleError(error: ErrorLike, showFlash: boolean): FlashMessageRequest | undefined {
  const isAnswered = CombinedGraphQLErrors.is(error) || error instanceof EmptyAnswer;
  if (CombinedGraphQLErrors.is(error)) console.log('graphQLErrors', error.errors[0]?.message ?? '');
  else if (isAnswered) console.log(`${error.name}: ${error.message}`);
  else console.log('Network error', error);

  if (isAnswered) crashReports.report(error);
  if (!showFlash) return undefined;
  if (!isAnswered) return FlashMessage.showErrorMessage(t('network_error'));
  const reason = CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions?.code;
  return FlashMessage.showErrors([{ type: String(reason), fullMessage: null }]);
}

function handleException(exception: unknown): FlashMessageRequest {
  crashReports.report(exception);
  console.log('Exception', exception);
  return FlashMessage.showDefaultError();
}

/** The id of a record that the server doesn't know yet. */
const buildOptimisticResponseId = () => Constants.optimisticResponseIdPrefix + RandomId.make();
const isOptimisticResponse = (id: string) => id.includes(Constants.optimisticResponseIdPrefix);

export const NorkMutation = {
  Make,
  handleError,
  handleException,
  buildOptimisticResponseId,
  isOptimisticResponse,
};
