import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackSwipeArea } from '@/platform/BackSwipeArea';

interface BackGestureHandlerProps {
  readonly windowWidth: number;
  readonly windowHeight: number;
  readonly onBack: () => void;
  readonly children: ReactNode;
}

/** Goes back when the member swipes to the right over a third of the window's narrower side. */
export function BackGestureHandler(props: BackGestureHandlerProps) {
  const { windowWidth, windowHeight, onBack, children } = props;
  return (
    <BackSwipeArea distance={Math.min(windowWidth, windowHeight) / 3} onBack={onBack}>
      <View collapsable={false} style={styles.area}>
        {children}
      </View>
    </BackSwipeArea>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
