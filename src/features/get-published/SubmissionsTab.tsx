import { StyleSheet, View } from 'react-native';

import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { parseSubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import {
  InboxProfileSwitcher,
  shouldShowInboxProfileSwitcher,
} from '@/features/messaging/inbox/InboxProfileSwitcher';
import { NoSubmissions, SubmissionList } from '@/features/submissions/list/SubmissionList';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { readText } from '@/navigation/readParams';
import { getSubmissionDetailRoute, getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTheme } from '@/ui/theme/themes';

import { getSubmitterProfile } from './getSubmitterProfile';

/** What the member submitted, for themselves or for whom they act. */
export function SubmissionsTab() {
  const session = useSession();
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  const { isDesktop } = useTheme();
  const notifCtx = useNotificationContext(getViewerProfile(session)?.slug);
  if (!isLoggedIn(session)) return <NoSubmissions />;

  const profile = getSubmitterProfile(session, readText(params.slug));
  return (
    <>
      {shouldShowInboxProfileSwitcher('submissions', null, profile, session) ? (
        <View style={styles.switcher}>
          <InboxProfileSwitcher
            combineCounts={false}
            notifCtx={notifCtx}
            onSelectProfile={({ slug }) => replaceParams({ slug })}
            selectedProfile={profile}
            selectedTab="submissions"
            viewerSession={session}
          />
        </View>
      ) : null}
      <SubmissionList
        {...parseSubmissionListParams(params)}
        getSubmissionRoute={isDesktop ? getSubmissionListRoute : getSubmissionDetailRoute}
        key={profile.slug}
        onChangeListParams={(filters) => replaceParams({ ...filters })}
        profile={profile}
        viewerSession={session}
      />
    </>
  );
}

const styles = StyleSheet.create({ switcher: { alignItems: 'center', paddingTop: 10 } });
