import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/ui/controls/Field';
import { useTheme } from '@/ui/theme/themes';

interface EditSectionProps {
  readonly title: string;
  /** Named by the title, unless they have labels of their own. */
  readonly children: ReactNode;
}

/** A part of the form below a line. */
export function EditSection({ title, children }: EditSectionProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.section, { borderTopColor: colors.darkDivider }]}>
      <Field sectionTitle={title}>{children}</Field>
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingTop: 24, borderTopWidth: 1 } });
