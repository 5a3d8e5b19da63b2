import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { useTheme } from '@/ui/theme/themes';

import type { DetailsHandle } from '../profiles/sidebar/useDetailsRefresh';
import { AdminSidebarCallForWorkButtons } from './AdminSidebarCallForWorkButtons';
import { AdminSidebarCallForWorkInfo } from './AdminSidebarCallForWorkInfo';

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
