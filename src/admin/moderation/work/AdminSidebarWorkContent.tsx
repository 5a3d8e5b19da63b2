import type { Work } from '@/features/work/work';
import type { WorkOwnerInfo } from '@/features/work/workSecurityInfo';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useAdminModeToggle } from '../useAdminModeToggle';

interface AdminSidebarWorkContentProps {
  readonly work: Work;
  readonly ownerInfo: WorkOwnerInfo | null;
  readonly onRefresh?: () => void;
}

/** What staff see and do with one work while admin mode is on. */
export function AdminSidebarWorkContent(_props: AdminSidebarWorkContentProps) {
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  if (!isAdminMode) return null;
  return (
    <Text color={colors.muted} size={12}>
      We are still building the staff tools for photos.
    </Text>
  );
}
