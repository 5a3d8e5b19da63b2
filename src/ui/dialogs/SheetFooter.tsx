import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { useAppInsets } from '@/platform/safeArea';
import { OpenPartsContext, useOpenPartsState, useSendWhole } from '@/ui/controls/openParts';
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
        <DoneButton onDone={onDone}>{label}</DoneButton>
      </View>
    </SlideIn>
  );
}

interface DoneButtonProps {
  /** "Done" unless given. */
  readonly children?: string;
  readonly onDone: () => void;
}

/** Ends a sheet once nothing in it is open any more. */
export function DoneButton({ children, onDone }: DoneButtonProps) {
  const parts = use(OpenPartsContext);
  const { isWaiting } = useOpenPartsState(parts);
  const finish = useSendWhole(parts, onDone);
  return (
    <SimpleButton loading={isWaiting} onPress={() => void finish()} style="outline">
      {children ?? t('done')}
    </SimpleButton>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: -30, right: 0, left: 0, height: 31, pointerEvents: 'none' },
  footer: { paddingHorizontal: 20, paddingTop: 5 },
});
