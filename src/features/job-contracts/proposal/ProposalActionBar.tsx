import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContentWithMobileFloat } from '@/features/jobs/detail/ContentWithMobileFloat';

interface ProposalActionBarProps {
  readonly height: number;
  /** `false` while another tab is in front. */
  readonly isVisible: boolean;
  /** Stays in reach while the member writes in the page. */
  readonly isAboveKeyboard?: boolean;
  readonly children: ReactNode;
}

/** What a side can do now, always in reach. */
export function ProposalActionBar({ height, isVisible, isAboveKeyboard, children }: ProposalActionBarProps) {
  return (
    <ContentWithMobileFloat
      height={height}
      isAboveKeyboard={isAboveKeyboard}
      mobileContentDisplay={isVisible ? 'flex' : 'none'}
      paddingBottom={height === 48 ? 20 : 10}
    >
      <View style={styles.column}>{children}</View>
    </ContentWithMobileFloat>
  );
}

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: 400, alignSelf: 'center', gap: 10 } });
