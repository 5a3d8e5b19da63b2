import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { NiceError } from '@/ui/loading/NiceError';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';
import { useTheme } from '@/ui/theme/themes';

interface RefusedChangeProps {
  readonly error: Error;
  readonly onRefresh: () => void;
}

/** A change that was not saved: it comes into sight below the bars, wherever the member is. */
export function RefusedChange({ error, onRefresh }: RefusedChangeProps) {
  const { colors } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  return (
    <AutoScroll top={insets.top + topNavHeight + subnavHeight + 40}>
      <NiceError
        buttonLabel={t('refreshSubmission')}
        colors={colors}
        error={error}
        onButtonPress={onRefresh}
      />
    </AutoScroll>
  );
}
