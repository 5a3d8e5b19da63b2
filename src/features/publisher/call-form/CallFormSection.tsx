import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormSectionTitle } from '@/ui/controls/Field';
import { useTheme } from '@/ui/theme/themes';

interface CallFormSectionProps {
  readonly title: string;
  readonly helpArticleId?: string;
  readonly subtitle?: ReactNode;
  /** The first section of a panel has no line above it. */
  readonly hideDivider?: boolean;
  readonly children: ReactNode;
}

export function CallFormSection(props: CallFormSectionProps) {
  const { title, helpArticleId, subtitle, hideDivider = false, children } = props;
  const { colors } = useTheme();
  return (
    <View style={!hideDivider && [styles.divided, { borderTopColor: colors.divider }]}>
      <View style={styles.head}>
        <FormSectionTitle helpArticleId={helpArticleId}>{title}</FormSectionTitle>
        {subtitle}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: { marginTop: 6, paddingTop: 30, borderTopWidth: 1 },
  head: { gap: 10, paddingBottom: 20 },
});
