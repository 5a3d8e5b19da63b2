import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { IconButton } from '@/ui/controls/IconButton';
import { ArchiveIcon } from '@/ui/icons/ArchiveIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { UnarchiveIcon } from '@/ui/icons/UnarchiveIcon';
import { Link } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

interface SupportRequestActionsProps {
  readonly supportRequest: AdminProfileSupportRequest;
  readonly onArchive: (supportRequest: AdminProfileSupportRequest) => void;
  readonly onUnArchive: (supportRequest: AdminProfileSupportRequest) => void;
}

export function SupportRequestActions(props: SupportRequestActionsProps) {
  const { supportRequest, onArchive, onUnArchive } = props;
  const { colors } = useTheme();
  const isArchived = Boolean(supportRequest.dateDeleted);
  return (
    <View style={styles.row}>
      <Link
        {...getAdminRoute(`/support-requests/${supportRequest.id}`)}
        accessibilityLabel={t('edit')}
        hitSlop={10}
      >
        <EditIcon color={colors.accent} size={14} />
      </Link>
      <IconButton
        hitSlop={10}
        icon={isArchived ? UnarchiveIcon : ArchiveIcon}
        label={t(isArchived ? 'unarchive' : 'archive')}
        onPress={() => (isArchived ? onUnArchive : onArchive)(supportRequest)}
        size={16}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 24 } });
