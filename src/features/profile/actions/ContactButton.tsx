import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconLabel } from '@/ui/controls/IconLabel';
import { type ButtonStyle, getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

export interface Contact {
  readonly isUnclaimed: boolean;
  /** Blank while nobody knows what it will be. */
  readonly messageLabel: string;
  readonly onMessage: () => void;
  readonly onShare: () => void;
}

interface ContactButtonProps extends Contact {
  readonly style: ButtonStyle;
}

/** Writes to a member; a profile without one can only be shared. */
export function ContactButton({ isUnclaimed, messageLabel, onMessage, onShare, style }: ContactButtonProps) {
  const { theme, colors } = useTheme();
  const { color } = getTextColorStyle(theme, style, false);

  if (isUnclaimed) {
    const isSmall = style === 'outline';
    return (
      <View style={isSmall ? styles.small : styles.wide}>
        <SimpleButton accessibilityLabel={t('share')} onPress={onShare} style={style}>
          {isSmall ? (
            <ShareOutlineIcon color={colors.fg} size={22} />
          ) : (
            <IconLabel color={color} icon={ShareOutlineIcon} iconSize={22}>
              {t('share')}
            </IconLabel>
          )}
        </SimpleButton>
      </View>
    );
  }
  const isKnown = messageLabel.trim() !== '';
  return (
    <View style={styles.wide}>
      <SimpleButton
        accessibilityLabel={isKnown ? messageLabel : t('message')}
        onPress={onMessage}
        style={style}
      >
        {isKnown ? (
          <IconLabel color={color} icon={InboxIcon}>
            {messageLabel}
          </IconLabel>
        ) : null}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({ small: { width: 50 }, wide: { flex: 1 } });
