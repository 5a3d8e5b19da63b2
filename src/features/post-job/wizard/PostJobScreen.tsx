import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { PostJobContent } from './PostJobContent';
import { PostJobLoggedOutContent } from './PostJobLoggedOutContent';

/** Writes a job post, one question a screen, and changes one that is out already. */
export function PostJobScreen() {
  const session = useSession();
  useTrackPageView({ title: 'Post Job', contentGroup: 'jobs', eventType: 'viewedPostJobScreen' });
  useUnfinishedOnboardingCheck();
  useSilenceInAppNotifications();

  return (
    <ScreenTheme navType="onboarding" type="dark">
      {isLoggedIn(session) ? <PostJobContent /> : <PostJobLoggedOutContent />}
    </ScreenTheme>
  );
}
