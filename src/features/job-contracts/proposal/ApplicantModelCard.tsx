import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import { ProfileDetailModelCard } from '@/features/model-card/ProfileDetailModelCard';
import type { Profile } from '@/features/profile/profile';
import { useProfileDetailFetcher } from '@/features/profile/useProfileDetailFetcher';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import { ProposalSection } from './ProposalSection';

interface ApplicantModelCardProps {
  readonly profile: Profile;
  readonly onRefresh: () => void;
}

/** The measurements and digitals of a model who applied. */
export function ApplicantModelCard({ profile, onRefresh }: ApplicantModelCardProps) {
  const session = useSession();
  const router = useRouter();
  const detail = useProfileDetailFetcher(profile.slug, profile).data?.detail;
  if (!detail || !shouldShowProfileModelCard(profile, detail.digitals ?? null)) return null;

  return (
    <ProposalSection title={t('modelCardHeading')}>
      <ProfileDetailModelCard
        detail={detail}
        digitals={detail.digitals ?? []}
        isOwner={false}
        itemWidth={90}
        onRefresh={onRefresh}
        onShowAbout={() => router.navigate(getProfileRoute(profile.slug))}
        paddingHorizontal={0}
        profile={profile}
        title={null}
        viewerSession={session}
      />
    </ProposalSection>
  );
}
