import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { getRateText } from '@/domain/profile/workPreferenceTexts';
import type { IconProps } from '@/ui/icons/iconProps';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';
import { UnpaidCollabsIcon } from '@/ui/icons/UnpaidCollabsIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** All that a member says about the work they are open to. */
export function ProfileWorkPreferencesContent({ data }: { readonly data: WorkPreferenceSettings }) {
  const { paidProjectsDescription: paidDescription, unpaidCollaborationDescription, rateType } = data;
  const terms =
    paidDescription || rateType
      ? [t('paidProjectsRate', { rate: getRateText(data) }), paidDescription].filter(Boolean).join('. ')
      : null;
  return (
    <>
      {data.paidProjects ? <Preference icon={PaymentIcon} text={terms} title={t('paidProjects')} /> : null}
      {data.unpaidCollaborations ? (
        <Preference
          icon={UnpaidCollabsIcon}
          text={unpaidCollaborationDescription?.trim() || t('contactForInfo')}
          title={t('unpaidCollaborations')}
        />
      ) : null}
    </>
  );
}

interface PreferenceProps {
  readonly icon: ComponentType<IconProps>;
  readonly title: string;
  readonly text: string | null;
}

function Preference({ icon: Icon, title, text }: PreferenceProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.preference}>
      <View style={styles.title}>
        <View style={[styles.badge, { backgroundColor: colors.invertedBg }]}>
          <Icon color={colors.invertedFg} size={12} />
        </View>
        <Text size={16} style={styles.words} weight={600}>
          {title}
        </Text>
      </View>
      {text ? (
        <Text color={colors.semiMuted} lineHeight={1.5} size={14} style={styles.text}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  preference: { gap: 6, paddingBottom: 20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flexShrink: 1 },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  text: { paddingLeft: 34 },
});
