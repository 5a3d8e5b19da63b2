import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';

interface OrgSectionProps {
  readonly title: string;
  readonly paddingHorizontal?: number;
  readonly paddingBottom?: number;
  /** What stands under the title; a strip keeps its own sides. */
  readonly children: ReactNode;
}

/** One part of an organisation's page under its heading. */
export function OrgSection({ title, paddingHorizontal = 0, paddingBottom = 0, children }: OrgSectionProps) {
  return (
    <View style={[styles.section, { paddingBottom }]}>
      <View style={{ paddingHorizontal }}>
        <Text accessibilityRole="header" size={16} weight={600}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 15 } });
