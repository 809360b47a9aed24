import {
  OfferShiftMutation,
  SwappableShiftsQuery,
  SwapShiftMutation,
} from '#/features/shift_requests/trade/TradeOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import { sentOnce } from '#/graphql/sentOnce';

export const SwappableShiftsNorkQuery = NorkQuery.MakeConnection({ Query: SwappableShiftsQuery });

export const OfferShiftNorkMutation = sentOnce(NorkMutation.Make({ Mutation: OfferShiftMutation }));
export const SwapShiftNorkMutation = sentOnce(NorkMutation.Make({ Mutation: SwapShiftMutation }));
