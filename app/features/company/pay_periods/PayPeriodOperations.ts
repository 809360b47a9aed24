/*
 * Binds the pay period query and its create, update and delete mutations to hooks for the screens.
 * All three mutations refetch the list; creating and deleting also edit the cached lists in their
 * update callbacks, while an update leaves the new values to the refetch.
 */
import {
  CreatePayPeriodMutation,
  DestroyPayPeriodMutation,
  PayPeriodsQuery,
  UpdatePayPeriodMutation,
} from '#/features/company/pay_periods/PayPeriodOperations.generated';
import { CachedList } from '#/graphql/cache/CachedList';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * Shared by the three mutations, so they take errors from their payloads in one way.
 */
const getErrors = MutationPayload.requireResult;
const Create = NorkMutation.Make({ Mutation: CreatePayPeriodMutation, getErrors });
const Update = NorkMutation.Make({ Mutation: UpdatePayPeriodMutation, getErrors });
const Destroy = NorkMutation.Make({ Mutation: DestroyPayPeriodMutation, getErrors });

/** A change of one calendar moves people and the default mark from or to the others. */
const refetchQueries = [{ query: PayPeriodsQuery }];

export const PayPeriodOperations = {
  PayPeriodsNorkQuery: NorkQuery.Make({ Query: PayPeriodsQuery }),
  useCreatePayPeriod: () =>
    Create.use({
      refetchQueries,
      // A payload without a result passes an empty array, so no row is added.
      update: (cache, { createPayPeriod }) =>
        CachedList.all(cache, 'payPeriods').add(createPayPeriod?.result ?? [], 'end'),
    }),
  useUpdatePayPeriod: () => Update.use({ refetchQueries }),
  useDestroyPayPeriod: () =>
    Destroy.use({
      refetchQueries,
      // The id is taken from the sent variables, as the payload is not read here.
      update: (cache, _, { input }) => CachedList.all(cache, 'payPeriods').remove(input.id),
    }),
};
