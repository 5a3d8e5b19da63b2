import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import { ThemeProvider, useTheme } from '@/ui/theme/themes';

import { SubmissionCancelModal } from '../cancel/SubmissionCancelModal';
import { SubmissionActivityContent } from '../chat/SubmissionActivityContent';
import type { useSubmissionActivityFetcher } from '../chat/useSubmissionActivityFetcher';
import type { SubmissionTab } from '../header/SubmissionDetailTabs';
import { SubmissionHeader } from '../header/SubmissionHeader';
import { SubmissionWorksAndDetailContent } from '../works/SubmissionWorksAndDetailContent';
import { type SubmissionPageOwner, useSubmissionActions } from './useSubmissionActions';

/** How the owner of the page wants it. */
export interface SubmissionPageOptions extends SubmissionPageOwner {
  readonly showHeader: boolean;
  /** With it, the works and details stand beside the chat. */
  readonly sidebarWidth: number | null;
  readonly headerTitlePosition: 'center' | 'left';
  readonly tab: SubmissionTab;
}

interface SubmissionPageProps extends SubmissionPageOptions {
  readonly viewerSession: LoggedInSession;
  readonly profile: Profile;
  readonly submission: Submission;
  readonly teamInvite: TeamInvite;
  readonly activity: ReturnType<typeof useSubmissionActivityFetcher>;
  readonly refreshInvite: () => void;
  readonly refreshDetail: () => Promise<void>;
  /** The chat and the details. */
  readonly refresh: () => void;
}

/** A submission that is loaded: one of its tabs or, in a wide window, all of it. */
export function SubmissionPage(props: SubmissionPageProps) {
  const { viewerSession, profile, submission, teamInvite, activity, refreshInvite } = props;
  const { showHeader, sidebarWidth, headerTitlePosition, tab } = props;
  const { isCanceling, stopCanceling, ...actions } = useSubmissionActions(props);
  const { colors } = useTheme();
  const isChatShown = tab === 'chat' || sidebarWidth !== null;
  const shared = { viewerSession, submission, teamInvite, refreshInvite };

  const header = (
    <ThemeProvider type={isChatShown ? 'light' : 'dark'}>
      <SubmissionHeader
        {...actions}
        submission={submission}
        titlePosition={showHeader ? headerTitlePosition : 'left'}
        viewerSession={viewerSession}
      />
    </ThemeProvider>
  );

  return (
    <View style={styles.page}>
      {showHeader ? header : null}
      <View style={styles.columns}>
        <View style={styles.main}>
          {showHeader || sidebarWidth === null ? null : header}
          {isChatShown ? (
            <SubmissionActivityContent
              {...activity}
              detailShowing={sidebarWidth !== null}
              onDelete={actions.onDelete}
              profile={profile}
              refreshDetail={props.refreshDetail}
              refreshInvite={refreshInvite}
              submission={submission}
              teamInvite={teamInvite}
            />
          ) : (
            <SubmissionWorksAndDetailContent {...shared} isSidebar={false} />
          )}
        </View>
        {sidebarWidth === null ? null : (
          <View style={[styles.sidebar, { width: sidebarWidth, borderColor: colors.divider }]}>
            <SubmissionWorksAndDetailContent {...shared} isSidebar />
          </View>
        )}
      </View>
      {isCanceling ? <SubmissionCancelModal onClose={stopCanceling} submission={submission} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  columns: { flex: 1, flexDirection: 'row' },
  main: { flex: 1 },
  sidebar: { borderLeftWidth: 1 },
});
