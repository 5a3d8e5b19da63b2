import { StyleSheet, View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { snakeCaseToTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useSupportRequestStatusColor } from './useSupportRequestStatusColor';

interface SupportRequestStatusLabelProps {
  readonly supportRequest: AdminProfileSupportRequest;
  /** Only the status and when it came about. */
  readonly minimal?: boolean;
  readonly fontSize?: number;
}

/** Where a request stands, since when, and who moved it there. */
export function SupportRequestStatusLabel(props: SupportRequestStatusLabelProps) {
  const { supportRequest, minimal = false, fontSize = 14 } = props;
  const { requestStatus, reviewedBySupport, dateCreated, dateUpdated, updatedBy, dateDeleted } =
    supportRequest;
  const { colors } = useTheme();
  const statusColor = useSupportRequestStatusColor(requestStatus);

  return (
    <View style={styles.column}>
      <Text color={statusColor} size={fontSize}>
        {snakeCaseToTitleCase(requestStatus)}
      </Text>
      {minimal ? null : (
        <Text color={colors.mutedText} size={fontSize - 1}>
          {t(reviewedBySupport ? 'reviewedBySupport' : 'notReviewed')}
        </Text>
      )}
      <Text color={colors.mutedText} size={fontSize}>
        {`${formatLocaleDateTime(dateUpdated ?? dateCreated)} `}
        {!minimal && updatedBy ? (
          <TextLink {...getProfileRoute(updatedBy.slug)} color={colors.accent}>
            {`(${updatedBy.fullName})`}
          </TextLink>
        ) : null}
      </Text>
      {!minimal && dateDeleted ? (
        <View style={[styles.badge, { backgroundColor: colors.warningBg }]}>
          <Text center color={colors.warningFg} size={12} weight={500}>
            {t('archived')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 2 },
  badge: { width: 100, marginTop: 4, paddingVertical: 3, borderRadius: 4 },
});
