import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { isDetailedSubmissionCategory } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebar } from '../profiles/sidebar/AdminSidebar';
import type { DetailsHandle } from '../profiles/sidebar/useDetailsRefresh';
import { AdminSidebarCallForWorkButtons } from './AdminSidebarCallForWorkButtons';
import { AdminSidebarCallForWorkInfo } from './AdminSidebarCallForWorkInfo';

interface CallForWorkAdminSidebarProps {
  /** Null while it is loading, like its publisher. */
  readonly category: SubmissionCategory | null;
  readonly orgProfile: Profile | null;
  readonly onRefresh?: () => void;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a call while admin mode is on, beside its page. */
export function CallForWorkAdminSidebar(props: CallForWorkAdminSidebarProps) {
  const { category, orgProfile, onRefresh, children } = props;
  return (
    <AdminSidebar
      renderSidebarContent={() =>
        category && orgProfile && isDetailedSubmissionCategory(category) ? (
          <AdminSidebarCallForWorkContent
            category={category}
            key={category.id}
            onRefresh={onRefresh}
            org={orgProfile}
          />
        ) : null
      }
    >
      {children}
    </AdminSidebar>
  );
}

interface AdminSidebarCallForWorkContentProps {
  readonly org: Profile;
  readonly category: SubmissionCategory;
  readonly onRefresh?: () => void;
}

export function AdminSidebarCallForWorkContent(props: AdminSidebarCallForWorkContentProps) {
  const { org, category, onRefresh } = props;
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const infoRef = useRef<DetailsHandle>(null);
  if (!isAdminMode) return null;

  const refresh = () => {
    onRefresh?.();
    infoRef.current?.refresh();
  };
  return (
    <View>
      <AdminSidebarCallForWorkButtons category={category} onRefresh={refresh} org={org} />
      <View style={[styles.divider, { backgroundColor: colors.divider }]} />
      <AdminSidebarCallForWorkInfo category={category} org={org} ref={infoRef} />
    </View>
  );
}

const styles = StyleSheet.create({ divider: { height: 2, marginTop: 10, marginBottom: 15 } });
