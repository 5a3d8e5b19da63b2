import { type TextKey, t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import { isAgencyProfile } from '@/domain/profile/profileRules';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';

import { type CardSubject, getRelatedProfileId } from './cardSubject';

/** What a press of the button does: as a press of the card, to its target, to its own path, or a follow. */
type ActionEffect = 'card' | 'target' | 'path' | { readonly follow: number | null };

export interface CardAction {
  readonly label: string;
  readonly style: ButtonStyle;
  readonly effect: ActionEffect;
}

const lead = (label: TextKey, effect: ActionEffect): CardAction => ({
  label: t(label),
  style: 'outline',
  effect,
});
const invite = (label: TextKey, effect: ActionEffect): CardAction => ({
  label: t(label),
  style: 'primary',
  effect,
});
const sayHi = (): CardAction => ({ ...lead('sayHi', 'target'), label: `👋  ${t('sayHi')}` });

/** The button beside a notification; null where nothing is left to do. */
export function getCardAction(subject: CardSubject): CardAction | null {
  const { notification, toProfile, isSenderFollowed, isRelatedFollowed } = subject;
  const { fromProfile } = notification;
  // Who worked together is connected without a follow.
  const isConnected = isSenderFollowed || (fromProfile.collabed && canProfileFollow(fromProfile));
  switch (notification.notificationType) {
    case 'follower':
      if (!canProfileFollow(toProfile)) return lead('view', 'target');
      return isConnected ? sayHi() : invite('accept', { follow: fromProfile.id });
    case 'people_you_may_know':
      return isConnected ? sayHi() : invite('connect', { follow: fromProfile.id });
    case 'new_business':
      return isRelatedFollowed
        ? lead('view', 'path')
        : invite('follow', { follow: getRelatedProfileId(notification) });
    case 'message':
    case 'comment':
      return lead('view', 'target');
    case 'credit':
    case 'upload':
    case 'suggested_credit':
      return lead('review', 'target');
    case 'love':
      return lead('loveBack', 'card');
    case 'profile_approved':
      return invite('share', 'card');
    case 'broadcast_message':
    case 'job_post_activity':
      return lead('view', 'path');
    case 'agency_roster':
      return lead(isAgencyProfile(toProfile) ? 'viewRoster' : 'settings', 'path');
    default:
      return null;
  }
}
