/*
 * Cuts its children off at a fixed height and puts a button below them that lifts the limit.
 * Opening is one-way: nothing here sets the state back, so a text folds again only when the
 * component is mounted anew.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { darkColors, getTransparentColor, type ThemeColors } from '@/ui/theme/palette';

interface FoldedChatTextProps {
  /** Whether there is more than fits; it does not measure. */
  readonly isLong: boolean;
  readonly initialShowAll: boolean;
  readonly isSelf: boolean;
  readonly colors: ThemeColors;
  readonly children: ReactNode;
}

/** Shows the beginning of a long text in a bubble, and the rest on a press. */
export function FoldedChatText(props: FoldedChatTextProps) {
  const { isLong, initialShowAll, isSelf, colors, children } = props;
  // `initialShowAll` counts only at the first render; changing it later neither opens nor folds
  // the text.
  const [isOpen, setIsOpen] = useState(initialShowAll);
  if (isOpen || !isLong) return children;

  // The fade ends in `panel1`, which would show as a patch on the gradient behind the viewer's own
  // messages, so those go without it.
  return (
    <>
      <View style={styles.folded}>
        {children}
        {isSelf ? null : (
          <Gradient colors={[getTransparentColor(colors.panel1, 0), colors.panel1]} style={styles.fade} />
        )}
      </View>
      <View style={{ paddingTop: isSelf ? 10 : 5 }}>
        <SimpleButton
          color={isSelf ? darkColors.fg : undefined}
          height={36}
          onPress={() => setIsOpen(true)}
          outlineColor={isSelf ? darkColors.fgTranslucent : undefined}
          style="outline"
          textSize={14}
        >
          {t('readMore')}
        </SimpleButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  folded: { maxHeight: 250, overflow: 'hidden' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 80, pointerEvents: 'none' },
});
