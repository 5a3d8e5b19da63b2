import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSocialTarget, SOCIAL_TARGET_TYPES, type SocialTargetType } from './socialTargets';

const SIZE = 50;

interface SocialButtonsProps {
  readonly onSelect: (type: SocialTargetType) => void;
  /** Offers the phone's other apps. */
  readonly onShare: () => void;
}

export function SocialButtons({ onSelect, onShare }: SocialButtonsProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.content}>
      <Text center color={colors.semiMuted}>
        {t('addLinkToSocials')}
      </Text>
      <View style={styles.row}>
        {SOCIAL_TARGET_TYPES.map((type) => {
          const { icon: Icon, label } = getSocialTarget(type);
          return (
            <IconButton box={SIZE} key={type} label={t(label)} onPress={() => onSelect(type)}>
              <Icon size={SIZE} />
            </IconButton>
          );
        })}
        <IconButton
          bg={colors.panel2}
          box={SIZE}
          color={colors.fg}
          icon={MoreIcon}
          label={t('shareElsewhere')}
          onPress={onShare}
          size={26}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
});
