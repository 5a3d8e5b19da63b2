import { isAgencyProfile } from '@/domain/profile/profileRules';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/features/feed/sources/profileWorkCollection';
import { getJobContractRoute } from '@/features/job-contracts/getJobContractRoute';
import { isNotificationJobContract, isNotificationJobPost } from '@/features/jobs/jobNotifications';
import { decodePath } from '@/navigation/paths/decodePath';
import { readWebPath } from '@/navigation/paths/readWebPath';
import {
  getBroadcastRoute,
  getConversationRoute,
  getEditWorkRoute,
  getJobBoardRoute,
  getProfileRoute,
  getSettingsRoute,
  getSubmissionRoute,
  getWorkDetailRoute,
} from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

import type { CardSubject } from './cardSubject';

/** Where a card leads; null when it leads nowhere. */
export function getTargetRoute(subject: CardSubject): RouteRecord | null {
  const { notification, toProfile, submissionId } = subject;
  const { notificationType: type, work, fromProfile, contentId, appPath } = notification;
  if (type === 'follower') return getProfileRoute(fromProfile.slug);
  if (work && type === 'suggested_credit') return getEditWorkRoute({ workSlug: work.slug });
  if (work) {
    return getWorkDetailRoute(work.slug, 'standalone-work-detail', {
      collectionId: `profile/${fromProfile.slug}/${DEFAULT_PROFILE_WORKS_TYPE}`,
      credits: false,
      comments: type === 'comment',
      commentId: null,
      loves: type === 'love',
    });
  }
  if (type === 'message') return getMessageRoute(subject);
  if (submissionId) return getSubmissionRoute({ submissionId, slug: toProfile.slug });
  if (type === 'profile_approved' || type === 'profile_rejected') return getProfileRoute(toProfile.slug);
  if (type === 'broadcast_message')
    return !appPath && contentId ? getBroadcastRoute({ id: contentId }) : null;
  if (type === 'people_you_may_know') return getProfileRoute(fromProfile.slug);
  if (type === 'new_business') return getProfileRoute(getBusinessSlug(subject) || fromProfile.slug);
  if (type === 'agency_roster') {
    return isAgencyProfile(toProfile)
      ? { routeName: 'profile', params: { slug: toProfile.slug, reviewStatus: 'unverified' } }
      : getSettingsRoute({ section: 'profile' });
  }
  if (type === 'job_post_activity') return getJobRoute(subject);
  // A credit or a comment whose photo is gone still leads to who gave it.
  return isAboutWork(type) ? getProfileRoute(fromProfile.slug) : null;
}

export const isAboutWork = (type: string): boolean =>
  ['credit', 'upload', 'suggested_credit', 'comment'].includes(type);

function getMessageRoute({ notification, toProfile, path }: CardSubject): RouteRecord {
  const query = readWebPath(path)?.searchParams;
  const conversationId = Number(query?.get('conversationId'));
  return getConversationRoute({
    slug: toProfile.slug,
    ...(conversationId ? { conversationId } : { otherSlug: notification.fromProfile.slug }),
    ...(query?.has('fromPush') && { fromPush: true }),
  });
}

function getBusinessSlug({ notification, path }: CardSubject): string | null {
  const pathname = readWebPath(path)?.pathname;
  if (pathname) return decodePath(pathname.slice(pathname.lastIndexOf('/') + 1));
  const slug = notification.contentData?.slug;
  return typeof slug === 'string' ? slug : null;
}

function getJobRoute({ notification: { contentData } }: CardSubject): RouteRecord {
  if (isNotificationJobContract(contentData)) {
    return getJobContractRoute({ jobPostSlug: contentData.jobPost.slug, contractId: contentData.id });
  }
  if (isNotificationJobPost(contentData)) {
    return { routeName: 'job-post-detail', params: { slug: contentData.slug } };
  }
  return getJobBoardRoute({ refreshKey: null });
}
