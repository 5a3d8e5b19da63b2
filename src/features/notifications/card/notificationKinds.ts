import type { ComponentType } from 'react';

import { getOwn } from '@/core/store/keyedRecord';
import { type TextKey, t } from '@/core/texts/translations';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import { getJobNotificationVerbText } from '@/domain/jobs/getJobNotificationVerbText';
import { isNotificationJobContract, isNotificationJobPost } from '@/domain/jobs/jobNotifications';
import { canProfileFollow } from '@/domain/profile/permissions';
import { getCleanName } from '@/domain/profile/profileNames';
import { isAgencyProfile } from '@/domain/profile/profileRules';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/domain/works/profileWorkCollection';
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
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { CommentFilledIcon } from '@/ui/icons/CommentFilledIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InboxActiveIcon } from '@/ui/icons/InboxActiveIcon';
import { JobApplicationIcon } from '@/ui/icons/JobApplicationIcon';
import { LoveFilledIcon } from '@/ui/icons/LoveFilledIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import type { ThemeColors } from '@/ui/theme/palette';

import type { NotificationType } from '../notification';
import { type CardSubject, getRelatedProfileId, isForViewer } from './cardSubject';

export interface Badge {
  readonly color: keyof ThemeColors;
  readonly icon: ComponentType<IconProps>;
  readonly size?: number;
}

/**
 * What a press does. "photo" leads to the target unless the photo is gone; before "path" goes a path that came along, and
 * before "newsPath" also the one of the news itself.
 */
export type CardEffect =
  | 'target'
  | 'photo'
  | 'path'
  | 'newsPath'
  | 'sender'
  | 'loves'
  | 'celebration'
  | { readonly follow: number | null };

export interface CardAction {
  readonly label: TextKey;
  readonly style: ButtonStyle;
  readonly effect: CardEffect;
}

interface NotificationKind {
  /** Stands on the picture. */
  readonly badge?: Badge;
  /** What the sender did. It follows the names; messages and broadcasts speak for themselves. */
  readonly verb?: (subject: CardSubject) => string;
  /** Where the card leads; null when it leads nowhere. */
  readonly target: (subject: CardSubject) => RouteRecord | null;
  readonly press: CardEffect;
  /** The button beside it. */
  readonly action?: (subject: CardSubject) => CardAction | null;
}

/** Says what happened to the viewer, or to a profile that they manage. */
const tell = (own: TextKey, other: TextKey) => (subject: CardSubject) =>
  t(isForViewer(subject) ? own : other, { name: getCleanName(subject.toProfile.fullName) });

const lead = (label: TextKey, effect: CardEffect = 'target'): CardAction => ({
  label,
  style: 'outline',
  effect,
});
const invite = (label: TextKey, effect: CardEffect): CardAction => ({ label, style: 'primary', effect });

const credit = {
  badge: { color: 'notificationCreditIcon', icon: PlusThinIcon, size: 9 },
  target: toPhoto,
  press: 'photo',
  action: () => lead('review'),
} as const;
const person: Badge = { color: 'notificationFollowIcon', icon: ProfileIcon };

const KINDS: Readonly<Record<NotificationType, NotificationKind>> = {
  credit: { ...credit, verb: tell('creditedYouOnAPhoto', 'creditedOtherOnAPhoto') },
  upload: { ...credit, verb: tell('wasCreditedOnYourPhoto', 'wasCreditedOnOtherPhoto') },
  suggested_credit: {
    ...credit,
    verb: tell('suggestedAsCreditOnYourPhoto', 'suggestedAsCreditOnOtherPhoto'),
  },
  love: {
    badge: { color: 'notificationLoveIcon', icon: LoveFilledIcon },
    verb: tell('lovedYourPhoto', 'lovedOtherPhoto'),
    target: toPhoto,
    press: 'loves',
    // The photos of who is across a block stay hidden.
    action: ({ senders }) =>
      senders.every(({ blockStatus }) => blockStatus) ? null : lead('loveBack', 'loves'),
  },
  comment: {
    badge: { color: 'notificationCommentIcon', icon: CommentFilledIcon },
    verb: tell('commentedOnYourPhoto', 'commentedOnOtherPhoto'),
    target: toPhoto,
    press: 'photo',
    action: () => lead('view'),
  },
  // The comment itself says whom it names.
  work_comment_mention: { target: toPhoto, press: 'photo' },
  follower: {
    badge: person,
    verb: tellOfFollower,
    target: toSender,
    press: 'target',
    action: (subject) => (canProfileFollow(subject.toProfile) ? connect(subject, 'accept') : lead('view')),
  },
  people_you_may_know: {
    badge: person,
    verb: tell('isNowOnPelgra', 'isNowOnPelgra'),
    target: toSender,
    press: 'path',
    action: (subject) => connect(subject, 'connect'),
  },
  new_business: {
    badge: person,
    verb: ({ notification: { contentData } }) =>
      typeof contentData?.fullName === 'string'
        ? t('addedANewBusinessWithName', { name: contentData.fullName })
        : t('addedANewBusiness'),
    target: toBusiness,
    press: 'path',
    action: (subject) =>
      subject.isRelatedFollowed || !isForViewer(subject)
        ? lead('view', 'path')
        : invite('follow', { follow: getRelatedProfileId(subject.notification) }),
  },
  agency_roster: {
    badge: credit.badge,
    verb: (subject) =>
      isAgencyProfile(subject.toProfile)
        ? tell('listedAsTheirAgency', 'listedAsTheirAgency')(subject)
        : tell('addedYouToTheirRoster', 'addedOtherToTheirRoster')(subject),
    target: ({ toProfile }) =>
      isAgencyProfile(toProfile)
        ? { routeName: 'profile', params: { slug: toProfile.slug, reviewStatus: 'unverified' } }
        : getSettingsRoute({ section: 'profile' }),
    press: 'sender',
    action: ({ toProfile }) => lead(isAgencyProfile(toProfile) ? 'viewRoster' : 'settings', 'path'),
  },
  message: {
    badge: { color: 'notificationMessageIcon', icon: InboxActiveIcon },
    target: toConversation,
    press: 'target',
    action: () => lead('view'),
  },
  profile_approved: {
    badge: { color: 'profileApproved', icon: CheckThinIcon },
    verb: tell('yourProfileHasBeenApproved', 'otherProfileHasBeenApproved'),
    target: ({ toProfile }) => getProfileRoute(toProfile.slug),
    press: 'celebration',
    action: () => invite('share', 'celebration'),
  },
  profile_rejected: {
    verb: tell('yourProfileHasBeenRejected', 'otherProfileHasBeenRejected'),
    target: ({ toProfile }) => getProfileRoute(toProfile.slug),
    press: 'target',
  },
  broadcast_message: {
    target: ({ notification: { appPath, contentId } }) =>
      !appPath && contentId ? getBroadcastRoute({ id: contentId }) : null,
    press: 'path',
    action: () => lead('view', 'path'),
  },
  job_post_activity: {
    badge: { color: 'successText', icon: JobApplicationIcon },
    verb: ({ notification }) => getJobNotificationVerbText(notification),
    target: toJob,
    press: 'newsPath',
    action: () => lead('view', 'path'),
  },
};

/** One that this version of the app doesn't know still tells who, when, and what came along. */
export const getNotificationKind = (type: string): NotificationKind =>
  getOwn<NotificationKind>(KINDS, type) ?? { target: toPhoto, press: 'photo' };

/** Creatives connect: who follows first asks, who follows back accepts. */
function tellOfFollower(subject: CardSubject): string {
  const { notification, toProfile, isNews, isSenderFollowed } = subject;
  const { followedBack, collabed } = notification.fromProfile;
  if (!canProfileFollow(toProfile)) return tell('followedYou', 'followedOther')(subject);
  if (collabed || (isSenderFollowed && followedBack)) {
    return isNews && !collabed
      ? tell('acceptedYourConnectionRequest', 'acceptedOtherConnectionRequest')(subject)
      : tell('connectedWithYou', 'connectedWithOther')(subject);
  }
  const text = tell('invitedYouToConnect', 'invitedOtherToConnect')(subject);
  return text.charAt(0).toLowerCase() + text.slice(1); // it also stands alone elsewhere
}

/** Who worked together is connected without a follow. Our team, who may look on, would connect themselves; across a block nobody does. */
function connect(subject: CardSubject, label: TextKey): CardAction | null {
  if (!isForViewer(subject)) return lead('view');
  const { notification, isSenderFollowed } = subject;
  const { fromProfile } = notification;
  if (fromProfile.blockStatus) return null;
  const isConnected = isSenderFollowed || (fromProfile.collabed && canProfileFollow(fromProfile));
  return isConnected ? lead('sayHi') : invite(label, { follow: fromProfile.id });
}

function toSender({ notification }: CardSubject): RouteRecord {
  return getProfileRoute(notification.fromProfile.slug);
}

/** The photo, with what was said about it. One that is gone leaves the path of the news, or who sent them. */
function toPhoto(subject: CardSubject): RouteRecord | null {
  const { notification, toProfile, submissionId, path } = subject;
  const { notificationType, work, fromProfile } = notification;
  if (!work && submissionId) return getSubmissionRoute({ submissionId, slug: toProfile.slug });
  if (!work) return path ? null : toSender(subject);
  if (notificationType === 'suggested_credit') return getEditWorkRoute({ workSlug: work.slug });
  return getWorkDetailRoute(work.slug, 'standalone-work-detail', {
    collectionId: `profile/${fromProfile.slug}/${DEFAULT_PROFILE_WORKS_TYPE}`,
    credits: false,
    comments: notificationType === 'comment' || notificationType === 'work_comment_mention',
    commentId: null,
    loves: notificationType === 'love',
  });
}

function toConversation({ notification, toProfile, path }: CardSubject): RouteRecord {
  const query = readWebPath(path)?.searchParams;
  const conversationId = Number(query?.get('conversationId'));
  return getConversationRoute({
    slug: toProfile.slug,
    ...(conversationId ? { conversationId } : { otherSlug: notification.fromProfile.slug }),
    ...(query?.has('fromPush') && { fromPush: true }),
  });
}

function toBusiness(subject: CardSubject): RouteRecord {
  const pathname = readWebPath(subject.path)?.pathname;
  const slug = pathname
    ? decodePath(pathname.slice(pathname.lastIndexOf('/') + 1))
    : subject.notification.contentData?.slug;
  return typeof slug === 'string' && slug ? getProfileRoute(slug) : toSender(subject);
}

function toJob({ notification: { contentData } }: CardSubject): RouteRecord {
  if (isNotificationJobContract(contentData)) {
    return getJobContractRoute({ jobPostSlug: contentData.jobPost.slug, contractId: contentData.id });
  }
  if (isNotificationJobPost(contentData)) {
    return { routeName: 'job-post-detail', params: { slug: contentData.slug } };
  }
  return getJobBoardRoute({ refreshKey: null });
}
