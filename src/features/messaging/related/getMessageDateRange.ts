import { addDays } from '@/core/texts/dates';
import { JOB_APPLICATIONS_CLOSE_DAYS_NORMAL, JOB_POST_CLOSE_DAYS } from '@/domain/jobs/jobPostRules';
import type { Message } from '@/domain/messages/conversation';

import { MESSAGE_PAGE_SIZE } from '../conversation/useMessages';

/** For so long a post may have been open before somebody writes about it. */
const DAYS_BEFORE = JOB_APPLICATIONS_CLOSE_DAYS_NORMAL + JOB_POST_CLOSE_DAYS;

/** When the jobs were active that these messages, the newest first, can be about. */
export function getMessageDateRange(messages: readonly Pick<Message, 'dateCreated'>[]) {
  const oldest = messages.at(-1);
  return {
    startDate: oldest ? addDays(oldest.dateCreated, -DAYS_BEFORE).getTime() : null,
    endDate: messages.length < MESSAGE_PAGE_SIZE ? null : (messages[0]?.dateCreated ?? null),
  };
}
