import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface EvenlySplitRowProps {
  readonly spacer?: number;
  readonly children?: ReactNode;
}

/** A row whose cells share the width evenly. */
export function EvenlySplitRow({ spacer = 4, children }: EvenlySplitRowProps) {
  const cells = Children.toArray(children);
  if (cells.length === 0) return null;

  return (
    <View style={[styles.row, { gap: spacer }]}>
      {cells.map((cell, index) => (
        <View key={isValidElement(cell) ? cell.key : index} style={styles.cell}>
          {cell}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
