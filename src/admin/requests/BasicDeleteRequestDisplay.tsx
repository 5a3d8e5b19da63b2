import { StyleSheet, View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SupportRequestStatusLabel } from './SupportRequestStatusLabel';

interface BasicDeleteRequestDisplayProps {
  readonly deleteRequest: AdminProfileSupportRequest;
  readonly fontSize?: number;
}

/** That a profile is to be deleted, who wants it, and how far that is. */
export function BasicDeleteRequestDisplay({ deleteRequest, fontSize = 14 }: BasicDeleteRequestDisplayProps) {
  const { id, dateCreated, requester } = deleteRequest;
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <ErrorFilledIcon color={colors.destructiveFg} size={16} />
        <Text color={colors.destructiveFg} size={fontSize} weight={500}>
          {t('deleteRequested')}
        </Text>
      </View>
      <Text color={colors.mutedText} size={fontSize - 1}>
        {formatLocaleDateTime(dateCreated)}
        {requester ? ` (${requester.fullName})` : ''}
      </Text>
      <Link {...getAdminRoute(`/support-requests/${id}`)}>
        <SupportRequestStatusLabel fontSize={fontSize - 1} minimal supportRequest={deleteRequest} />
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
