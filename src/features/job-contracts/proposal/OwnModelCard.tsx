import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import type { Profile } from '@/domain/profile/profile';
import { ProfileDetailModelCard } from '@/features/model-card/ProfileDetailModelCard';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

interface OwnModelCardProps {
  readonly profile: Profile;
  readonly onRefresh: () => void;
}

/** The measurements and digitals that go with a model's application. */
export function OwnModelCard({ profile, onRefresh }: OwnModelCardProps) {
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const router = useRouter();
  const { detail } = session;
  const isOwn = profile.id === session.profile.id;
  if (!isOwn || !shouldShowProfileModelCard(profile, detail.digitals ?? null)) return null;

  return (
    <ProfileDetailModelCard
      detail={detail}
      digitals={detail.digitals ?? []}
      isOwner
      itemWidth={90}
      onRefresh={() => {
        onRefresh();
        void refreshSession();
      }}
      onShowAbout={() => router.navigate(getProfileRoute(profile.slug, { isOwn: true }))}
      paddingHorizontal={0}
      profile={profile}
      title={t('yourModelCard')}
      viewerSession={session}
    />
  );
}
