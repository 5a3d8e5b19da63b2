import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import type { Profile } from '@/domain/profile/profile';
import { DigitalsSheet } from '@/features/model-card/DigitalsSheet';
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
  if (!isOwn) return null;

  const refresh = () => {
    onRefresh();
    void refreshSession();
  };
  return (
    <DigitalsSheet detail={detail} onRefresh={refresh} profile={profile}>
      {(onEditDigitals) =>
        shouldShowProfileModelCard(profile, detail.digitals ?? null) ? (
          <ProfileDetailModelCard
            detail={detail}
            digitals={detail.digitals ?? []}
            isOwner
            itemWidth={90}
            onEditDigitals={onEditDigitals}
            onRefresh={refresh}
            onShowAbout={() => router.navigate(getProfileRoute(profile.slug, { isOwn: true }))}
            paddingHorizontal={0}
            profile={profile}
            title={t('yourModelCard')}
            viewerSession={session}
          />
        ) : null
      }
    </DigitalsSheet>
  );
}
