import { requireOptionalNativeModule } from 'expo';

interface StoreReviewModule {
  readonly requestReview: () => Promise<void>;
}

/** Builds without the store's module have nobody to ask. */
const storeReview = requireOptionalNativeModule<StoreReviewModule>('ExpoStoreReview');

export const canRequestReview = (): boolean => storeReview !== null;

/** Asks the app store to ask the member. Whether it does, and what the member says, it keeps to itself. */
export async function requestReview(): Promise<void> {
  await storeReview?.requestReview();
}
