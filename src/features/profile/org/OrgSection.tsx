import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/ui/theme/Heading';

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
        <Heading size={16}>{title}</Heading>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 15 } });
