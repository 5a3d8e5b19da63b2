/*
 * Sets its children side by side in one rounded frame and gives each a context with its index and
 * the number of pills. FilterPill reads the count to leave its own border out, while the frame
 * supplies height, border and background for them all.
 */
import { Children, createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** Where a pill stands in its group; none outside of one. */
export const FilterPillGroupContext = createContext<{
  readonly index: number;
  readonly count: number;
} | null>(null);

interface FilterPillGroupProps {
  readonly children?: ReactNode;
  readonly height?: number;
  readonly borderRadius?: number;
  readonly borderWidth?: number;
  readonly borderColor?: string;
  readonly bg?: string;
}

/** Joins pills into one segment control. */
export function FilterPillGroup(props: FilterPillGroupProps) {
  const { height = 36, borderWidth = 1, borderColor = 'transparent', bg } = props;
  const borderRadius = props.borderRadius ?? height / 2;
  const { colors } = useTheme();
  // toArray drops null, undefined and booleans, so a pill left out by a condition takes up neither
  // an index nor a place in the count.
  const pills = Children.toArray(props.children);

  return (
    <View
      style={[
        styles.group,
        { height, borderRadius, borderWidth, borderColor, backgroundColor: bg ?? colors.panel2 },
      ]}
    >
      {pills.map((pill, index) => (
        <FilterPillGroupContext key={index} value={{ index, count: pills.length }}>
          {pill}
        </FilterPillGroupContext>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { flexDirection: 'row', alignItems: 'center' } });
