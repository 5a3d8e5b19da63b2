import { isRecord } from '@/core/errors';
import type { Notification } from '@/features/notifications/notification';

import type { JobContract } from './jobContract';
import type { JobPost } from './jobPost';

/** The post as notifications carry it. */
export type NotificationJobPost = Pick<
  JobPost,
  | 'jobType'
  | 'posterProfile'
  | 'specialtyName'
  | 'maxAcceptedContracts'
  | 'preferGender'
  | 'targetLocation'
  | 'slug'
>;

interface NotificationJobContract extends Pick<JobContract, 'id'> {
  readonly jobPost: NotificationJobPost;
}

export function isNotificationJobPost(value: unknown): value is NotificationJobPost {
  return isRecord(value) && 'jobType' in value && 'posterProfile' in value;
}

export function isNotificationJobContract(value: unknown): value is NotificationJobContract {
  return isRecord(value) && 'id' in value && 'jobPost' in value;
}

export function getJobPostFromNotification({
  contentData,
}: Pick<Notification, 'contentData'>): NotificationJobPost | null {
  if (isNotificationJobPost(contentData)) return contentData;
  return isNotificationJobContract(contentData) ? contentData.jobPost : null;
}
