import { StyleSheet, Text, type TextProps } from 'react-native';

/** Words for a screen reader only; they take no room. */
export function UnseenText(props: Omit<TextProps, 'style'>) {
  return <Text {...props} style={styles.unseen} />;
}

const styles = StyleSheet.create({
  // Not by opacity or without a size: such a view is left out of what a screen reader finds.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
