import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './types';

// Google Play's flow is always about the running package, so it takes no id.
export const storeReview: StoreReview = {
  async request() {
    if (!(await isAvailableAsync())) return false;
    return requestReview().then(
      () => true,
      () => false,
    );
  },
};
