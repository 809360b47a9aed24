/*
 * Wraps the generated operations in the app's query and mutation helpers, whose `use` hooks the
 * trade screens call.
 */
import {
  OfferShiftMutation,
  SwappableShiftsQuery,
  SwapShiftMutation,
} from '#/features/shift_requests/trade/TradeOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * Built as a connection, whose result offers the shifts as `items`.
 */
export const SwappableShiftsNorkQuery = NorkQuery.MakeConnection({ Query: SwappableShiftsQuery });

export const OfferShiftNorkMutation = NorkMutation.Make({ Mutation: OfferShiftMutation });
export const SwapShiftNorkMutation = NorkMutation.Make({ Mutation: SwapShiftMutation });
