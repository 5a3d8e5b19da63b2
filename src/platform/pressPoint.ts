import type { GestureResponderEvent } from 'react-native';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Where a view was pressed, from its upper left; null for a press without a finger, as by a key. */
export function pressPoint({ nativeEvent }: GestureResponderEvent): Point | null {
  const { locationX: x, locationY: y } = nativeEvent;
  return typeof x === 'number' && typeof y === 'number' ? { x, y } : null;
}
