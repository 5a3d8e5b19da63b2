import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface SectionBreakProps {
  /** The room before the next section: on a phone, and where sections have frames. */
  readonly space?: readonly [mobile: number, framed: number];
}

/** Parts two sections; on a phone with a line, for they have no frames there. */
export function SectionBreak({ space: [mobile, framed] = [0, 0] }: SectionBreakProps) {
  const { colors, isMobile } = useTheme();
  if (!isMobile) return <View style={{ height: framed }} />;
  return (
    <View style={{ paddingTop: mobile }}>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { height: 1, marginHorizontal: 15, marginBottom: 40 } });
