import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function SponsoredLabel({ paddingLeft }: { readonly paddingLeft: number }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.muted} size={12} style={{ paddingLeft }} weight={500}>
      {t('sponsored')}
    </Text>
  );
}
