import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Says after a name, or below it where that is long, that this is who posted the work. A logo needs room before it. */
export function OriginalPosterMark({ afterLogo }: { readonly afterLogo: boolean }) {
  const { colors } = useTheme();
  const blanks = afterLogo ? ' '.repeat(5) : '';
  return (
    <Text color={colors.contributorCommentColor} size={12}>
      {blanks + t('originalPoster').replaceAll(' ', '\u00a0')}
    </Text>
  );
}
