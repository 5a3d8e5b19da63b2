import { StyleSheet, View } from 'react-native';

import type { InertViewProps } from './InertView.types';

/** A view that can be shut off as a whole, for what lies under a dialog or is on its way out. */
export function InertView({ inert, style, ...props }: InertViewProps) {
  return (
    <View
      {...props}
      collapsable={false}
      importantForAccessibility={inert ? 'no-hide-descendants' : 'auto'}
      style={[style, inert && styles.inert]}
    />
  );
}

const styles = StyleSheet.create({ inert: { pointerEvents: 'none' } });
