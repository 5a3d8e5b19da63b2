import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

interface SheetFooterProps {
  /** "Done" unless given. */
  readonly label?: string;
  readonly onDone: () => void;
}

/** Ends a sheet whose content scrolls: the last rows fade out above the button that closes it. */
export function SheetFooter({ label, onDone }: SheetFooterProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();

  return (
    <SlideIn amount={0} delay={200} duration={400}>
      <Gradient colors={[colors.transparent, colors.bg]} style={styles.fade} />
      <View style={[styles.footer, { backgroundColor: colors.bg, paddingBottom: 10 + bottom }]}>
        <SimpleButton onPress={onDone} style="outline">
          {label ?? t('done')}
        </SimpleButton>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: -30, right: 0, left: 0, height: 31, pointerEvents: 'none' },
  footer: { paddingHorizontal: 20, paddingTop: 5 },
});
