import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { formatAgencyName } from '@/domain/profile/profileNames';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EditableCreditProfileInfoProps {
  readonly profile: Profile;
  readonly specialtyNames: readonly string[];
  /** Says so when nobody can be tagged on Instagram. */
  readonly warnsOfInstagram?: boolean;
}

/** Who is credited, and what for. */
export function EditableCreditProfileInfo(props: EditableCreditProfileInfoProps) {
  const { profile, specialtyNames, warnsOfInstagram } = props;
  const { colors } = useTheme();
  const agencyName = formatAgencyName(profile.agencies);

  return (
    <View style={styles.info}>
      <View style={styles.nameLine}>
        <Text color={colors.fg} numberOfLines={2} size={14} style={styles.name} weight={600}>
          {profile.fullName}
        </Text>
        {profile.locked || profile.deletedDate ? <LockIcon color={colors.muted} size={14} /> : null}
      </View>
      <View style={styles.details}>
        <Text color={colors.mutedText} lineHeight={1.3} size={13} style={styles.name}>
          {specialtyNames.join(', ')}
          {agencyName ? ` @ ${agencyName}` : ''}
        </Text>
        {warnsOfInstagram && !profile.instagramUrl ? (
          <View style={styles.warning}>
            <ErrorFilledIcon color={colors.inlineAlertTextFg} size={14} />
            <Text color={colors.inlineAlertTextFg} size={14}>
              {t('instagramMissing')}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  info: { minHeight: 48, justifyContent: 'center', gap: 2, paddingVertical: 4 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
