import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import { getFirstName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { ignoreFailure } from '@/features/sharing/nativeShare';
import { copyText } from '@/platform/clipboard';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import type { Invite } from '../invite';
import { preloadInviteImage } from '../inviteApi';
import { getInviteContentShareInfo } from '../inviteRules';
import { CopyLinkSheet } from './CopyLinkSheet';

interface ShareTeamInviteSimpleModalProps {
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly teamInvite: Pick<Invite, 'token'>;
  /** The service has counted a share, or never will. */
  readonly refreshInviteShares: () => void;
  readonly onClose: () => void;
  readonly onShared: (shareType: string) => void;
}

/** The one link that brings a whole team. */
export function ShareTeamInviteSimpleModal(props: ShareTeamInviteSimpleModalProps) {
  const { unverifiedCredits, teamInvite, refreshInviteShares, onClose, onShared } = props;
  const { token } = teamInvite;
  const apiClient = useApiClient();
  const isPreloadedRef = useRef(false);
  const { contentType, contentUrl } = getInviteContentShareInfo(token);

  const copyLink = async () => {
    const isCopied = await copyText(contentUrl).catch(() => false);
    trackContentShare(apiClient, { contentType, slug: token, shareType: 'copyLink' })
      .catch(ignoreFailure)
      .finally(refreshInviteShares);
    if (isCopied) showActionFeedback({ type: 'info', message: t('linkCopied') });
    if (!isPreloadedRef.current) preloadInviteImage(token);
    isPreloadedRef.current = true;
    onShared('copyLink');
  };

  return (
    <CopyLinkSheet
      onClose={onClose}
      onCopy={copyLink}
      text={t('shareThisLinkWithThemEach')}
      title={getTitle(unverifiedCredits)}
    />
  );
}

function getTitle(credits: readonly AggregatedCredit[]): string {
  const names = credits.map(({ creditedProfile }) => getFirstName(creditedProfile.fullName));
  return names.length < 3 ? `Invite ${names.join(' and ')}` : t('inviteYourTeam');
}
