import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useTheme } from '@/ui/theme/themes';

interface RespondButtonProps {
  readonly isClient: boolean;
  /** The client offers exactly what the applicant asked for. */
  readonly isHot?: boolean;
  readonly onPress: () => void;
}

export function RespondButton({ isClient, isHot = false, onPress }: RespondButtonProps) {
  const { colors } = useTheme();
  return (
    <SimpleButton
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
