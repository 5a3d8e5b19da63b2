import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useTheme } from '@/ui/theme/themes';

interface RespondButtonProps {
  readonly isClient: boolean;
  /** Nobody answers whom they have blocked, or who has blocked them. */
  readonly otherSide: Profile;
  /** The client offers exactly what the applicant asked for. */
  readonly isHot?: boolean;
  readonly onPress: () => void;
}

export function RespondButton({ isClient, otherSide, isHot = false, onPress }: RespondButtonProps) {
  const { colors } = useTheme();
  return (
    <SimpleButton
      disabled={Boolean(otherSide.blockStatus)}
      gradientEndColor={isHot ? colors.eliteBadgeGradEnd : undefined}
      gradientStartColor={isHot ? colors.eliteBadgeGradStart : undefined}
      onPress={() => onPress()}
      style="primary"
      textWeight={600}
    >
      {t(isClient ? 'respond' : 'reviewOffer')}
    </SimpleButton>
  );
}
