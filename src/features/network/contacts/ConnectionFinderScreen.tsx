import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { getDiscoverRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { ConnectionFinderStep } from './ConnectionFinderStep';
import { ContactInviteListStep } from './ContactInviteListStep';

const END = getDiscoverRoute({ refreshKey: 0 });

/** Finds the people that the member knows, then invites the others. Each step is a screen of its own. */
export function ConnectionFinderScreen() {
  const session = useLoggedInSession();
  const params = useRouteParams();
  const router = useRouter();
  useTrackPageView({
    title: t('findPeopleYouKnow'),
    contentGroup: 'account',
    eventType: 'viewedConnectionFinderPage',
  });
  useSilenceInAppNotifications();

  return (
    <ScreenTheme navType="onboarding" type="dark">
      {params.step === 'invite' ? (
        <ContactInviteListStep
          backFallbackRoute={END}
          navigating={false}
          onContinue={() => router.navigate(END)}
          referringProfile={getDefaultOrgForRep(session.detail) ?? session.profile}
        />
      ) : (
        <ConnectionFinderStep
          backFallbackRoute={END}
          navigating={false}
          onContinue={() =>
            router.navigate({ routeName: 'connection-finder', params: { ...params, step: 'invite' } })
          }
          viewerSession={session}
        />
      )}
    </ScreenTheme>
  );
}
