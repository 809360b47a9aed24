import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import {
  DestroyTimeCardMutation,
  SyncTimeCardPunchAttachmentMutation,
  SyncTimeCardPunchesMutation,
  TimeCardQuery,
} from '#/graphql/offline/TimeCardOperations.generated';

/** What is asked about one time card and changed on it. Punches go through `TimeCardSyncHooks`. */
export const TimeCardOperations = {
  TimeCardQuery,
  SyncTimeCardPunchesMutation,
  SyncTimeCardPunchAttachmentMutation,
  DestroyTimeCardMutation,
  TimeCardNorkQuery: NorkQuery.Make({ Query: TimeCardQuery }),
  SyncTimeCardPunchesNorkMutation: NorkMutation.Make({ Mutation: SyncTimeCardPunchesMutation }),
  SyncTimeCardPunchAttachmentNorkMutation: NorkMutation.Make({
    Mutation: SyncTimeCardPunchAttachmentMutation,
  }),
  DestroyTimeCardNorkMutation: NorkMutation.Make({ Mutation: DestroyTimeCardMutation }),
};
