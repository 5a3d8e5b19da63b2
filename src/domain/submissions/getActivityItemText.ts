import type { SubmissionActivity } from './submission';

/** What an item of a submission's activity says. */
export function getActivityItemText(item: SubmissionActivity): string | undefined {
  return item.type === 'sent_notification' ? item.data?.body : item.message;
}
