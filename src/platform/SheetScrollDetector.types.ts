import type { ReactElement } from 'react';
import type { FlatList, ScrollView } from 'react-native';
import type { GestureType } from 'react-native-gesture-handler';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

/** What a sheet and the scroll views inside it tell each other, so that one finger moves one of them. */
export interface SheetDrag {
  /** The finger on the sheet. */
  readonly pan: GestureType;
  /** How far the sheet stands below its open place. */
  readonly offset: SharedValue<number>;
  /** How far the content under the finger is scrolled; the sheet follows the finger only while that is 0. */
  readonly scrolled: SharedValue<number>;
}

export interface SheetScrollDetectorProps {
  readonly drag: SheetDrag;
  readonly scrollRef: AnimatedRef<ScrollView> | AnimatedRef<FlatList>;
  /** The scroll view itself. */
  readonly children: ReactElement;
}
