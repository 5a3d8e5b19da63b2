import { mayActFor } from '@/core/session/managedProfiles';
import { getViewerProfile, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { changeOpenScreens } from '@/navigation/changeOpenScreens';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { StepLoading } from '@/ui/steps/StepLoading';
import { ScreenTheme } from '@/ui/theme/themes';

import { ModelCheckupStep } from './ModelCheckupStep';
import { IntroVideoStep } from './VideoStep';

const INTRO_VIDEO_STEP = 'introVideo';

/** Leads a model through the card, and then on to what they were about to do. */
export function ModelCheckupScreen() {
  const params = useRouteParams();
  const session = useSession();
  const router = useRouter();
  const slug = getCheckedSlug(session, readText(params.slug));
  const destPath = readText(params.destPath);
  const isIntroVideo = params.step === INTRO_VIDEO_STEP;
  const { data, error, refresh } = useProfileDetailFetcher(slug, null, { updateViewerSession: true });
  const profile = data?.detail ? data : null;
  useTrackPageView({
    title: t('checkupTitle'),
    contentGroup: 'account',
    eventType: 'viewedModelCheckupScreen',
  });
  useSilenceInAppNotifications(); // one of them asks for this very checkup

  function goOn() {
    if (!slug) return;
    const hasIntro = profile?.detail?.digitals?.some(({ shotType }) => shotType === 'intro_video');
    if (!hasIntro && !isIntroVideo) {
      router.navigate({ routeName: 'model-checkup', params: { ...params, step: INTRO_VIDEO_STEP } });
    } else if (destPath && navigateToPath(destPath)) {
      // The way back from there leads past the checkup.
      changeOpenScreens(({ name, params: own }) => (name === 'model-checkup' ? null : own));
    } else {
      router.navigate(getProfileRoute(slug, { isOwn: true }));
    }
  }

  return (
    <ScreenTheme navType="onboarding" type="dark">
      {profile?.detail ? (
        isIntroVideo ? (
          <IntroVideoStep detail={profile.detail} onContinue={goOn} profile={profile} />
        ) : (
          <ModelCheckupStep
            detail={profile.detail}
            isForJob={params.source === 'job'}
            onContinue={goOn}
            onRefresh={refresh}
            profile={profile}
            viewerSession={session}
          />
        )
      ) : (
        <StepLoading error={error} refresh={refresh} />
      )}
    </ScreenTheme>
  );
}

/** A link may name anybody: members look over their own card, or one of somebody for whom they speak. */
function getCheckedSlug(session: Session, slug: string | null): string | null {
  return (slug && mayActFor(session, slug) ? slug : getViewerProfile(session)?.slug) ?? null;
}
