import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { MutedOffIcon } from '@/ui/icons/MutedOffIcon';
import { MutedOnIcon } from '@/ui/icons/MutedOnIcon';
import { darkColors, lightColors } from '@/ui/theme/palette';
import type { ThemeType } from '@/ui/theme/themes';

interface MuteLook {
  readonly muted: boolean;
  readonly theme: ThemeType;
  /** While nothing is muted. */
  readonly offColor?: string;
}

interface MuteButtonProps extends MuteLook {
  readonly iconSize: number;
  readonly pressableSize: number;
  readonly onToggle: () => void;
}

/** Shows whether something is muted, and reports presses. */
export function MuteButton({ muted, theme, offColor, iconSize, pressableSize, onToggle }: MuteButtonProps) {
  return (
    <IconButton box={pressableSize} label={t(muted ? 'unmute' : 'mute')} onPress={onToggle}>
      <MuteIcon muted={muted} offColor={offColor} size={iconSize} theme={theme} />
    </IconButton>
  );
}

export function MuteIcon({ muted, size, offColor, theme }: MuteLook & { readonly size: number }) {
  const isDark = theme === 'dark';
  if (muted) return <MutedOnIcon color={(isDark ? darkColors : lightColors).fg} size={size} />;
  return <MutedOffIcon color={offColor ?? (isDark ? '#ffffff44' : '#00000044')} size={size} />;
}
