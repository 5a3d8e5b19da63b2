import { useApiClient } from '@/core/AppContext';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { type ContentShareInfo, getUrlWithReferralCode, trackContentShare } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { copyText } from '@/platform/clipboard';
import { composeMail, composeTextMessage } from '@/platform/composer';
import { openAddress } from '@/platform/links';
import { openShareApp } from '@/platform/shareApps';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import { ignoreFailure, showAndTrackNativeShare } from './nativeShare';
import type { ShareTarget } from './ShareTargetIcon';

interface ShareInputs {
  readonly info: ContentShareInfo;
  /** Whose invitation the link counts as. */
  readonly referringProfile: Pick<Profile, 'id'> | null;
  /** A target was chosen; whatever opens next opens after this. */
  readonly onComplete: (contentSlug: string) => void;
  /** The service has heard of the share. */
  readonly onRecorded?: () => void;
}

/** The link as it leaves the app. */
export function getSharedLink(contentUrl: string, referringProfile: Pick<Profile, 'id'> | null): string {
  if (!referringProfile || !URL.canParse(contentUrl)) return contentUrl;
  return getUrlWithReferralCode({ url: contentUrl, referringProfileId: referringProfile.id });
}

/** Gives what a press on each target does. */
export function useShareActions({ info, referringProfile, onComplete, onRecorded }: ShareInputs) {
  const apiClient = useApiClient();
  const { contentType, contentSlug, contentTitle } = info;
  const link = getSharedLink(info.contentUrl, referringProfile);

  const record = (shareType: string) => {
    trackContentShare(apiClient, { contentType, slug: contentSlug, shareType })
      .then(onRecorded)
      .catch(ignoreFailure);
  };
  const createAction =
    (
      shareType: string,
      open: () => Promise<unknown>,
      problem: 'problemSendingMessage' | 'unableToOpenLink',
    ) =>
    async () => {
      record(shareType);
      onComplete(contentSlug);
      try {
        await open();
      } catch (error) {
        tellFailure(error, t(problem));
      }
    };

  const actions: Readonly<Record<ShareTarget, () => Promise<void>>> = {
    copyLink: async () => {
      if (!(await copyText(link))) return;
      record('copyLink');
      showActionFeedback({ type: 'info', message: t('linkCopied') });
      onComplete(contentSlug);
    },
    messages: createAction('messages', () => composeTextMessage(link), 'problemSendingMessage'),
    email: createAction(
      'userEmail',
      () => composeMail({ subject: contentTitle, body: link }),
      'problemSendingMessage',
    ),
    twitter: createAction('twitterLink', () => openShareApp('twitter', link), 'unableToOpenLink'),
    whatsApp: createAction('whatsappLink', () => openShareApp('whatsApp', link), 'unableToOpenLink'),
    messenger: createAction('messengerLink', () => openShareApp('messenger', link), 'unableToOpenLink'),
    facebook: createAction('facebookLink', () => openAddress(getFacebookAddress(link)), 'unableToOpenLink'),
    more: async () => {
      onComplete(contentSlug);
      await showAndTrackNativeShare(apiClient, { ...info, contentUrl: link });
      onRecorded?.();
    },
  };
  return actions;
}

function getFacebookAddress(link: string): string {
  return `https://www.facebook.com/dialog/share?href=${encodeURIComponent(link)}&app_id=${config.facebookAppId}`;
}
