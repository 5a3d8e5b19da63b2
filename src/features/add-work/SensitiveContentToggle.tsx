import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SENSITIVE_CONTENT_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Away from the toggle beside it. */
const HELP_SLOP = { top: 14, bottom: 14, left: 2, right: 26 };

interface SensitiveContentToggleProps {
  readonly label?: string;
  readonly textColor?: string;
  readonly textSize?: number;
  readonly iconSize?: number;
  /** 0 draws no outline. */
  readonly borderWidth?: number;
  readonly onToggleSensitiveContent: () => void;
}

/** Marks a work as sensitive. */
export function SensitiveContentToggle(props: SensitiveContentToggleProps) {
  const { colors } = useTheme();
  const { label = t('markAsSensitiveContent') } = props;
  const textColor = props.textColor ?? colors.semiMuted;
  const { textSize = 13, iconSize = 15, borderWidth = 1 } = props;

  return (
    <View style={[styles.row, { gap: borderWidth === 0 ? 2 : 7 }]}>
      <Pressable
        accessibilityRole="button"
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={props.onToggleSensitiveContent}
        style={({ pressed }) => [
          styles.pill,
          { borderWidth, borderColor: colors.darkDivider },
          borderWidth === 0 && styles.bare,
          pressed && styles.pressed,
        ]}
      >
        <SensitiveContentIcon color={textColor} size={iconSize} />
        <Text color={textColor} size={textSize} style={styles.label}>
          {label}
        </Text>
      </Pressable>
      <HelpDocIcon
        articleId={SENSITIVE_CONTENT_ARTICLE_ID}
        color={colors.veryMuted}
        hitSlop={HELP_SLOP}
        size={16}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    minHeight: 28,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 40,
  },
  // In line with the other fields of a photo.
  bare: { paddingLeft: 6, gap: 14 },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1 },
});
