import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { PositionedOverlay } from '@/ui/dialogs/PositionedOverlay';
import { useTheme } from '@/ui/theme/themes';

interface PillPopoverProps {
  readonly pillRef: RefObject<View | null>;
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** What a pill opens below itself where there is room for more than a sheet. */
export function PillPopover({ pillRef, onClose, children }: PillPopoverProps) {
  const { colors } = useTheme();
  return (
    <PositionedOverlay contentWidth={360} onClose={onClose} triggerViewRef={pillRef}>
      <View style={[styles.card, { borderColor: colors.darkDivider, backgroundColor: colors.bg }]}>
        {children}
      </View>
    </PositionedOverlay>
  );
}

const styles = StyleSheet.create({
  card: { padding: 10, borderWidth: 1, borderRadius: 10, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)' },
});
