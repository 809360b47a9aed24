import { isAvailableAsync, requestReview } from 'expo-store-review';

export type StoreReviewFacility = {
  isAvailable: () => Promise<boolean>;
  /** Shows the platform's own dialog for a rating. Nobody tells whether the person gave one. */
  request: () => Promise<void>;
};

export const storeReview: StoreReviewFacility = { isAvailable: isAvailableAsync, request: requestReview };
