import { type TextKey, t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import { getCleanName } from '@/domain/profile/profileNames';
import { isAgencyProfile } from '@/domain/profile/profileRules';
import { getJobNotificationVerbText } from '@/features/jobs/getJobNotificationVerbText';

import { type CardSubject, isForViewer } from './cardSubject';

/** What happened to the viewer, and to a profile that they manage. */
const VERBS: Readonly<Partial<Record<string, readonly [own: TextKey, other: TextKey]>>> = {
  love: ['lovedYourPhoto', 'lovedOtherPhoto'],
  comment: ['commentedOnYourPhoto', 'commentedOnOtherPhoto'],
  credit: ['creditedYouOnAPhoto', 'creditedOtherOnAPhoto'],
  upload: ['wasCreditedOnYourPhoto', 'wasCreditedOnOtherPhoto'],
  suggested_credit: ['suggestedAsCreditOnYourPhoto', 'suggestedAsCreditOnOtherPhoto'],
  profile_approved: ['yourProfileHasBeenApproved', 'otherProfileHasBeenApproved'],
  profile_rejected: ['yourProfileHasBeenRejected', 'otherProfileHasBeenRejected'],
  people_you_may_know: ['isNowOnPelgra', 'isNowOnPelgra'],
  agency_roster: ['addedYouToTheirRoster', 'addedOtherToTheirRoster'],
};

/** What the sender did. It follows the names; messages and broadcasts speak for themselves. */
export function getVerbText(subject: CardSubject): string {
  const { notification, toProfile } = subject;
  const { notificationType, contentData } = notification;
  const name = getCleanName(toProfile.fullName);
  if (notificationType === 'job_post_activity') return getJobNotificationVerbText(notification);
  if (notificationType === 'follower') return getFollowerText(subject, name);
  if (notificationType === 'new_business') {
    const business = contentData?.fullName;
    return typeof business === 'string'
      ? t('addedANewBusinessWithName', { name: business })
      : t('addedANewBusiness');
  }
  if (notificationType === 'agency_roster' && isAgencyProfile(toProfile)) {
    return t('listedAsTheirAgency', { name });
  }
  const verbs = Object.hasOwn(VERBS, notificationType) ? VERBS[notificationType] : null;
  return verbs ? t(verbs[isForViewer(subject) ? 0 : 1], { name }) : '';
}

/** Creatives connect: who follows first asks, who follows back accepts. */
function getFollowerText(subject: CardSubject, name: string): string {
  const { notification, toProfile, isNews, isSenderFollowed } = subject;
  const { followedBack, collabed } = notification.fromProfile;
  const tell = (own: TextKey, other: TextKey) => t(isForViewer(subject) ? own : other, { name });
  if (!canProfileFollow(toProfile)) return tell('followedYou', 'followedOther');

  if ((isSenderFollowed && followedBack) || collabed) {
    return isNews && !collabed
      ? tell('acceptedYourConnectionRequest', 'acceptedOtherConnectionRequest')
      : tell('connectedWithYou', 'connectedWithOther');
  }
  return lowerFirst(tell('invitedYouToConnect', 'invitedOtherToConnect'));
}

/** The text also stands alone elsewhere. */
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
