import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getFollowedState } from '@/domain/profile/followedState';
import { hasWorkEditRight } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isProfileOwner } from '@/domain/profile/profileRules';
import type { Credit, Work } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import { getWorkLocks } from '@/domain/works/workSecurity';
import { useProfileInviteModal } from '@/features/network/useProfileInviteModal';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';

import { OriginalPosterMark } from './OriginalPosterMark';
import { useEditCreditCallbacks } from './useEditCreditCallbacks';

const isOrganisation = ({ profileType }: Profile) => profileType === 'organization';

interface CreditCardsInputs {
  readonly work: Work;
  /** The viewer may change every credit, not only their own. */
  readonly ownsAll?: boolean;
  /** Whose card shows a logo in place of the name; every organisation's unless given. */
  readonly hasLogo?: (profile: Profile) => boolean;
  /** Loads the work again. */
  readonly onRefresh?: (slug: string) => unknown;
}

/** A work's credits, each with the properties of its profile card. The caller draws the modals. */
export function useCreditCards({ work, ownsAll, hasLogo = isOrganisation, onRefresh }: CreditCardsInputs) {
  const session = useSession();
  const { sortedCredits, nonPublicCredits, opCredit } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId: getViewerProfile(session)?.id ?? null,
    excludeBlocked: true,
  });

  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles: sortedCredits.map(({ creditedProfile }) => creditedProfile),
  });
  const [inviteModal, invite] = useProfileInviteModal({ credits: sortedCredits });
  const { onEditCredit, onRemoveCredit, creditModal } = useEditCreditCallbacks({ workSlug: work.slug });
  const refresh = () => void onRefresh?.(work.slug);

  const locks = getWorkLocks(work);
  const areLocked =
    locks.length > 0 &&
    !(isLoggedIn(session) && hasWorkEditRight(session.profile, session.detail.managedReps, locks));

  const getCardProps = (credit: Credit) => {
    const { creditedProfile: profile, specialtyNames } = credit;
    const isOwn = isProfileOwner(profile, session);
    const isOwner = ownsAll || isOwn;
    const mayEdit = isOwner && !areLocked;
    return {
      ...getFollowedState({ followedSet, profile }),
      ...(isOwn && { followed: undefined }), // nobody follows themselves
      profile,
      isOwner,
      specialtyName: specialtyNames.join(', '),
      nameSuffix:
        credit.id === opCredit?.id ? <OriginalPosterMark afterLogo={hasLogo(profile)} /> : undefined,
      onFollow: follow,
      onUnfollow: unfollow,
      onInvite: invite,
      onEdit: mayEdit ? () => onEditCredit(credit, refresh) : undefined,
      onRemove: mayEdit ? () => void onRemoveCredit(credit, refresh) : undefined,
    };
  };

  return {
    credits: sortedCredits,
    nonPublicCredits,
    getCardProps,
    modals: (
      <>
        {creditModal}
        {inviteModal}
        {limitedMemberInfoModal}
      </>
    ),
  };
}
