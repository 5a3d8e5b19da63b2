import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileLevel } from '@/core/vocabulary/enums';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { FoundingMemberIcon } from '@/ui/icons/FoundingMemberIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileFoundingMemberInfoModalProps {
  readonly profileLevel: ProfileLevel;
  readonly onClose: () => void;
}

/** Honours a member of the first hour. */
export function ProfileFoundingMemberInfoModal(props: ProfileFoundingMemberInfoModalProps) {
  const { profileLevel, onClose } = props;
  const { colors } = useTheme();
  const [start, end] =
    profileLevel === 'elite'
      ? ([colors.eliteRingGradStart, colors.eliteRingGradEnd] as const)
      : ([colors.proBadgeGradEnd, colors.proBadgeGradStart] as const);

  return (
    <ShortModal accessibilityLabel={t('foundingMember')} height="auto" onClose={onClose}>
      <View style={styles.content}>
        <FoundingMemberIcon endColor={end} size={120} startColor={start} />
        <View style={styles.text}>
          <Text accessibilityRole="header" center size={30} weight={600}>
            {t('foundingMember')}
          </Text>
          <Text center color={colors.semiMuted} size={16}>
            {t('foundingMemberDescription')}
          </Text>
        </View>
      </View>
    </ShortModal>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 280, alignItems: 'center', justifyContent: 'center', gap: 30, padding: 40 },
  text: { gap: 10 },
});
