import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileDetail } from '@/domain/profile/profile';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { getOffersAsShown, getWorkPreferencesDescription } from '@/domain/profile/workPreferenceTexts';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';
import { UnpaidCollabsIcon } from '@/ui/icons/UnpaidCollabsIcon';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface WorkPreferencesCondensedProps {
  readonly detail: ProfileDetail;
  /** Null until they are loaded. */
  readonly data: WorkPreferenceSettings | null;
  readonly showDescription?: boolean;
  readonly descriptionLines?: number;
}

const BOLD = { component: Text, props: { weight: 600 } };

/** What a member is open to, in a headline and a line. */
export function ProfileWorkPreferencesContentCondensed(props: WorkPreferencesCondensedProps) {
  const { detail, data, showDescription = true, descriptionLines = 1 } = props;
  const { colors } = useTheme();
  const { paidProjects, unpaidCollaborations } = detail;
  const Icon = paidProjects ? PaymentIcon : UnpaidCollabsIcon;

  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: colors.invertedBg }]}>
        <Icon color={colors.invertedFg} size={14} />
      </View>
      <View style={styles.words}>
        <Text size={14}>
          <T
            components={[BOLD, BOLD]}
            id={
              !paidProjects
                ? 'openToUnpaidCollabs'
                : unpaidCollaborations
                  ? 'openToAllCollabs'
                  : 'openToPaidCollabs'
            }
          />
        </Text>
        {showDescription ? (
          <Text color={colors.semiMuted} lineHeight={1.4} numberOfLines={descriptionLines} size={12}>
            {data
              ? getWorkPreferencesDescription({
                  data: getOffersAsShown(data, detail),
                  defaultUnpaidDescription: t('contactForInfo'),
                })
              : '\u00a0'}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
