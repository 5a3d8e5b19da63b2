import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { useLatestRef } from '@/core/useLatestRef';
import type { Profile } from '@/domain/profile/profile';
import { parseSubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import { InboxListHeader } from '@/features/messaging/inbox/InboxListHeader';
import { shouldShowInboxProfileSwitcher } from '@/features/messaging/inbox/InboxProfileSwitcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getSubmissionRoute } from '@/navigation/routeHelpers';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useHandOff } from '@/navigation/useHandOff';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useTheme } from '@/ui/theme/themes';

import { archiveSubmission, unarchiveSubmission } from '../archiveSubmission';
import { getSubmissionDetailColumnWidths } from '../getSubmissionDetailColumnWidths';
import { SubmissionList, type SubmissionListHandle } from '../list/SubmissionList';
import { parseSubmissionRouteParams } from '../parseSubmissionRouteParams';
import { SubmissionDetail } from '../screen/SubmissionDetail';

interface SubmissionLayoutProps {
  readonly viewerSession: LoggedInSession;
  /** Whose inbox it is. */
  readonly profile: Profile;
}

/** The submissions of an inbox; a wide window has the chosen one beside them. */
export function SubmissionLayout({ viewerSession, profile }: SubmissionLayoutProps) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  const { submissionId } = parseSubmissionRouteParams(params);
  const { listWidth, sidebarWidth } = getSubmissionDetailColumnWidths(useWindowDimensions().width);
  const isWide = listWidth !== null && sidebarWidth !== null;
  const { slug } = profile;
  useHandOff(submissionId && !isWide ? getSubmissionRoute({ slug, submissionId }) : null, {
    slug,
    submissionId: null,
  });

  const list = {
    ...parseSubmissionListParams(params),
    viewerSession,
    profile,
    onChangeListParams: (filters: object) => replaceParams({ ...filters }),
  };
  if (isWide) return <Columns list={list} listWidth={listWidth} sidebarWidth={sidebarWidth} />;
  if (submissionId) {
    return (
      <View style={styles.center}>
        <Spinner2 timeout={500} />
      </View>
    );
  }
  return <SubmissionList {...list} getSubmissionRoute={getSubmissionRoute} key={profile.slug} />;
}

interface ColumnsProps {
  readonly list: Omit<Parameters<typeof SubmissionList>[0], 'getSubmissionRoute'>;
  readonly listWidth: number;
  readonly sidebarWidth: number;
}

function Columns({ list, listWidth, sidebarWidth }: ColumnsProps) {
  const { viewerSession, profile } = list;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { subnavHeight } = useNavDimensions();
  const route = useRoute();
  const { replaceParams } = useRouter();
  const { submissionId } = parseSubmissionRouteParams(useRouteParams());
  const listRef = useRef<SubmissionListHandle>(null);
  const close = () => replaceParams({ submissionId: null });
  const selectedIdRef = useLatestRef(submissionId);

  const hasSwitcher = shouldShowInboxProfileSwitcher('submissions', null, profile, viewerSession);
  return (
    <View style={styles.columns}>
      <View style={[styles.list, { width: listWidth, borderColor: colors.divider }]}>
        <SubmissionList
          {...list}
          getSubmissionRoute={(selected) => ({
            routeName: route.name as RouteName,
            params: { ...route.params, ...selected },
          })}
          header={
            <>
              <View style={{ height: hasSwitcher ? 10 : subnavHeight }} />
              <InboxListHeader profile={profile} selectedTab="submissions" viewerSession={viewerSession} />
            </>
          }
          key={profile.slug}
          ref={listRef}
          selectedSubmissionId={submissionId}
        />
      </View>
      <View style={styles.detail}>
        {submissionId ? (
          <SubmissionDetail
            headerTitlePosition="left"
            onDeleted={(id) => {
              if (selectedIdRef.current === id) close(); // the member may look at another one by now
              listRef.current?.refreshSubmission(id);
            }}
            onSetArchived={(id, archived) => {
              if (!archived) return unarchiveSubmission(apiClient, id);
              close();
              return archiveSubmission(apiClient, id);
            }}
            profile={profile}
            showHeader={false}
            sidebarWidth={sidebarWidth}
            tab="chat"
            viewerSession={viewerSession}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  columns: { flex: 1, flexDirection: 'row' },
  list: { borderRightWidth: 1 },
  detail: { flex: 1 },
});
