import { StyleSheet, View } from 'react-native';

import type { Work } from '@/domain/works/work';
import type { WorkOwnerInfo } from '@/domain/works/workSecurityInfo';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { useTheme } from '@/ui/theme/themes';

import { AdminWorkMetadataDisplay } from '../metadata/AdminWorkMetadataDisplay';
import { useAdminWorkMetadata } from '../metadata/useAdminWorkMetadata';
import { AdminSidebarWorkButtons } from './AdminSidebarWorkButtons';
import { AdminSidebarWorkDetailInfo } from './AdminSidebarWorkDetailInfo';

interface AdminSidebarWorkContentProps {
  readonly work: Work;
  readonly ownerInfo: WorkOwnerInfo | null;
  readonly onRefresh?: () => void;
}

/** What staff see and do with one work while admin mode is on. */
export function AdminSidebarWorkContent(props: AdminSidebarWorkContentProps) {
  const [isAdminMode] = useAdminModeToggle();
  return isAdminMode ? <WorkTools key={props.work.slug} {...props} /> : null;
}

function WorkTools({ work, ownerInfo, onRefresh }: AdminSidebarWorkContentProps) {
  const { colors } = useTheme();
  const metadataCtx = useAdminWorkMetadata(work.slug);
  const refresh = () => onRefresh?.();

  return (
    <View style={styles.tools}>
      <AdminSidebarWorkButtons metadataCtx={metadataCtx} onRefresh={refresh} work={work} />
      <View style={[styles.divider, { backgroundColor: colors.divider }]} />
      <AdminWorkMetadataDisplay metadataCtx={metadataCtx} onRefresh={refresh} work={work} />
      <AdminSidebarWorkDetailInfo ownerInfo={ownerInfo} work={work} />
    </View>
  );
}

const styles = StyleSheet.create({ tools: { gap: 12 }, divider: { height: 1 } });
