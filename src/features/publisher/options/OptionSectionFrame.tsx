import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/ui/theme/Heading';

interface OptionSectionFrameProps {
  readonly title: string;
  /** Stands at the right end of the heading. */
  readonly link?: ReactNode;
  readonly children?: ReactNode;
}

/** A group of a call's options. */
export function OptionSectionFrame({ title, link, children }: OptionSectionFrameProps) {
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Heading>{title}</Heading>
        {link}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
});
