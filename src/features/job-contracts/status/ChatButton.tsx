import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanProfileName, getFirstName } from '@/domain/profile/profileNames';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { useTheme } from '@/ui/theme/themes';

interface ChatButtonProps {
  readonly toProfile: Profile;
  readonly style?: 'outline' | 'filled';
  /** In place of whom the chat is with. */
  readonly label?: string;
  readonly color?: string;
  readonly onPress: () => void;
}

/** Writes to the other side of a job. */
export function ChatButton({ toProfile, style = 'outline', label, color, onPress }: ChatButtonProps) {
  const { colors } = useTheme();
  const isPerson = toProfile.profileType === 'creative';
  const name = isPerson ? getFirstName(toProfile.fullName) : getCleanProfileName(toProfile);
  const text = label ?? t('chatWith', { name });
  const isFilled = style === 'filled';
  return (
    <SimpleButton
      accessibilityLabel={text}
      bg={isFilled ? colors.invertedBg : undefined}
      onPress={() => onPress()}
      style={style}
    >
      <IconLabel color={color ?? (isFilled ? colors.invertedFg : colors.fg)} icon={InboxIcon} iconSize={22}>
        {text}
      </IconLabel>
    </SimpleButton>
  );
}
