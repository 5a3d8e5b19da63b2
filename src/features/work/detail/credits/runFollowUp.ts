import { reportError } from '@/core/tracking/reportError';

/** What the caller does once a credit has changed, such as loading the work again. */
export type FollowUp = () => unknown;

/** The change is done: a follow-up that fails makes it no failure. */
export async function runFollowUp(followUp: FollowUp): Promise<void> {
  try {
    await followUp();
  } catch (error) {
    reportError(error);
  }
}
