import { reportError } from '@/core/tracking/reportError';
import * as storeReview from '@/platform/storeReview';

/** Shows the app store's own question for a rating, if the store wants to. Nobody waits for it. */
export function requestReview(): void {
  storeReview.requestReview().catch(reportError);
}
