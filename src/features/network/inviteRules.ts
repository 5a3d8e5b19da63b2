import { config } from '@/core/settings/config';
import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import type { Work } from '@/domain/works/work';

import type { Invite, InviteRecipient, InviteShare } from './invite';

const RECENT_SHARE_MS = 48 * 60 * 60 * 1000;

export function getInviteContentShareInfo(
  token: string,
  { title }: { readonly title?: string | null } = {},
): ContentShareInfo {
  return {
    contentType: 'invite',
    contentSlug: token,
    contentUrl: `${config.appUrl}/start?invite=${encodeURIComponent(token)}`,
    contentTitle: title || t('joinMeOnPelgra'),
    isPrivateContent: true,
  };
}

export function isInviteRecipientClaimed({ dateClaimed, profile }: InviteRecipient): boolean {
  return Boolean(dateClaimed) || profile.securityLevel !== UnclaimedLevel;
}

export function isInviteClaimed({ recipients }: Pick<Invite, 'recipients'>): boolean {
  return recipients.length > 0 && recipients.every(isInviteRecipientClaimed);
}

/** An invite to a contact is open to whoever has its link. */
export function isInviteUnclaimed(invite: Pick<Invite, 'recipients'>): boolean {
  return !isInviteClaimed(invite);
}

export function isInviteRecipientProfileClaimed(
  { recipients }: Pick<Invite, 'recipients'>,
  profileId: number,
): boolean {
  return recipients.some(
    (recipient) => recipient.profile.id === profileId && isInviteRecipientClaimed(recipient),
  );
}

export function getUnclaimedInviteRecipients(recipients: readonly InviteRecipient[]): InviteRecipient[] {
  return recipients.filter((recipient) => !isInviteRecipientClaimed(recipient));
}

export function isRecentInviteDate(date: number): boolean {
  return date > Date.now() - RECENT_SHARE_MS;
}

export function inviteSentRecently({ shares }: Pick<Invite, 'shares'>): boolean {
  return shares.some(({ dateCreated }) => isRecentInviteDate(dateCreated));
}

export function getInviteLastShare({ shares }: Pick<Invite, 'shares'>): InviteShare | null {
  return shares.reduce<InviteShare | null>(
    (last, share) => (last && last.dateCreated >= share.dateCreated ? last : share),
    null,
  );
}

export const getLastShareDate = (invite: Invite): number => getInviteLastShare(invite)?.dateCreated ?? 0;

/** When somebody was invited; only its token is known of an invite that has just been sent. */
export function getInviteTime(invite: Invite | string): string {
  const lastShare = typeof invite === 'string' ? null : getInviteLastShare(invite);
  return lastShare ? timeAgo({ date: lastShare.dateCreated }).toLowerCase() : 'just now';
}

export function isTeamInviteLastShareStale({ dateCreated }: InviteShare): boolean {
  return !isRecentInviteDate(dateCreated);
}

export function isTeamInviteStale(invite: Pick<Invite, 'shares'>): boolean {
  const lastShare = getInviteLastShare(invite);
  return lastShare !== null && isTeamInviteLastShareStale(lastShare);
}

interface InvitedTeam {
  readonly teamInvite: Pick<Invite, 'shares'> | null;
  readonly unclaimedCredits: readonly { readonly creditedProfile: Pick<Profile, 'slug'> }[];
  readonly allInvitesBySlug: { readonly [slug: string]: Pick<Invite, 'shares'> | undefined };
}

/** Whether there is nobody left on the team to ask these days. */
export function everyoneOnTeamSentInviteRecently(team: InvitedTeam): boolean {
  const { teamInvite, unclaimedCredits, allInvitesBySlug } = team;
  if (teamInvite && inviteSentRecently(teamInvite)) return true;
  return unclaimedCredits.every(({ creditedProfile: { slug } }) => {
    const invite = Object.hasOwn(allInvitesBySlug, slug) ? allInvitesBySlug[slug] : undefined;
    return invite !== undefined && inviteSentRecently(invite);
  });
}

/** The works that all recipients made together. */
export function getInviteRecipientWorks(
  { recipients }: Pick<Invite, 'recipients'>,
  works: readonly Work[],
): Work[] {
  if (recipients.length === 0) return [];
  return works.filter(({ credits }) =>
    recipients.every(({ profile }) =>
      credits.some(
        ({ creditedProfile, status, deletedDate }) =>
          creditedProfile.id === profile.id && status === 'approved' && !deletedDate,
      ),
    ),
  );
}

/** The works in the picture of an invite's link. */
export function getInviteShareWorks(
  { submission, submissionWorks }: Pick<Invite, 'submission' | 'submissionWorks'>,
  works: readonly Work[] = [],
): Work[] {
  const submitted = submission ? getSubmissionWorks(submissionWorks, submission.statusDate) : [];
  const shown = (submitted.length > 0 ? submitted : works).filter((work) => !work.hasSensitiveContent);
  const portraits = shown.filter(({ width, height }) => width < height);
  return portraits.length > 0 ? portraits : shown;
}
