/*
 * Shows a plain question where a phone would ask for a rating; both buttons settle the request
 * alike, so the caller can't tell them apart.
 */
import { alert } from '#/platform/alert';
import type { StoreReviewFacility } from '#/platform/storeReview';

export const storeReview: StoreReviewFacility = {
  isAvailable: async () => true,
  request: () =>
    new Promise((resolve) => {
      const answer = () => resolve();
      alert.show('Rate Norvik', 'On a phone the store asks for a rating here.', [
        { text: 'Not now', style: 'cancel', onPress: answer },
        { text: '★★★★★', onPress: answer },
      ]);
    }),
};
