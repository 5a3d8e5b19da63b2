import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { DeleteWizardInfo, ProfileLoss } from '../deleteRules';

/** All that goes, profile by profile. */
export function CombinedInventorySummary({ wizard }: { readonly wizard: DeleteWizardInfo }) {
  const { colors } = useTheme();
  const losses = [wizard, ...wizard.orgsInfo];
  return (
    <View style={styles.column}>
      <AlertBox color={colors.destructiveFg} type="error">
        {losses.map((loss, index) => (
          <View
            key={loss.info.profile.id}
            style={index > 0 && [styles.next, { borderTopColor: colors.divider }]}
          >
            <InventorySummary {...loss} />
          </View>
        ))}
      </AlertBox>
      {losses.some(({ inventory }) => inventory.deletedSubmissionsCount > 0) ? (
        <Text color={colors.semiMuted} lineHeight={1.4} size={12}>
          {t('submissionsOrTransactionsDeleteMessage')}
        </Text>
      ) : null}
    </View>
  );
}

function InventorySummary({ info: { profile }, inventory }: ProfileLoss) {
  const { colors } = useTheme();
  const { loveCount = 0, followerCount = 0, connectionCount = 0 } = profile.summary ?? {};
  const counts = [
    ['deleteSubmissionsLabel', inventory.deletedSubmissionsCount],
    ['deleteCommentsLabel', inventory.deletedCommentsCount],
    ['deleteImagesLabel', inventory.deletedWorksCount],
    ['deleteCreditsLabel', inventory.deletedCreditsCount],
    ['deleteEditorialsLabel', inventory.deletedEditorialsCount],
    ['deleteIssuesLabel', inventory.deletedPublicationsCount],
    ['deleteConnectionsLabel', connectionCount],
    ['deleteFollowersLabel', followerCount],
    ['deleteLovesLabel', loveCount],
  ] as const;
  // Connections stay the other person's, too.
  const hasData = counts.some(([label, count]) => count > 0 && label !== 'deleteConnectionsLabel');
  return (
    <View style={styles.summary}>
      <Text color={colors.fg} lineHeight={1.3} size={16} weight={600}>
        {profile.fullName}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
        {t(hasData ? 'youWillLoseAccessToTheFollowingData' : 'loseAccessToProfile')}
      </Text>
      {hasData ? (
        <View>
          {counts.map(([label, count]) =>
            count > 0 ? <DeleteCount count={count} key={label} label={t(label, { count })} /> : null,
          )}
        </View>
      ) : null}
    </View>
  );
}

interface DeleteCountProps {
  readonly count: number;
  readonly label: string;
  readonly size?: number;
}

/** "1,204 photos" */
export function DeleteCount({ count, label, size = 14 }: DeleteCountProps) {
  const { colors } = useTheme();
  return (
    <Text color={colors.fg} lineHeight={1.5} size={size}>
      {formatNumber(count)} <Text color={colors.mutedText}>{label.toLocaleLowerCase()}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  next: { marginTop: 20, paddingTop: 20, borderTopWidth: 1 },
  summary: { gap: 6 },
});
