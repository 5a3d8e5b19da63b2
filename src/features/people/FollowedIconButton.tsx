import { t } from '@/core/texts/translations';
import type { getFollowStatus } from '@/domain/profile/followedState';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { useTheme } from '@/ui/theme/themes';

interface FollowedIconButtonProps {
  readonly name: string;
  readonly status: ReturnType<typeof getFollowStatus>;
  readonly onUnfollow: () => void;
}

/** Says that somebody is followed where there is no room for words, and takes it back. */
export function FollowedIconButton({ name, status, onUnfollow }: FollowedIconButtonProps) {
  const { colors } = useTheme();
  const Icon = status === 'pending' ? ClockIcon : FollowedIcon;
  return (
    <SimpleButton
      accessibilityLabel={`${t(status)}: ${name}`}
      bg={colors.invertedBg}
      height={32}
      onPress={onUnfollow}
      sideSlop={6}
      style="filled"
    >
      <Icon color={colors.invertedFg} size={17} />
    </SimpleButton>
  );
}
