import type { GestureResponderEvent } from 'react-native';

/** The toolkit hands over the browser's own event, which only knows places on the page. */
export function pressPoint({ nativeEvent, currentTarget }: GestureResponderEvent) {
  const { clientX, clientY, detail } = nativeEvent as unknown as Partial<MouseEvent>;
  if (clientX === undefined || clientY === undefined || detail === 0) return null;
  const box = (currentTarget as unknown as Element).getBoundingClientRect();
  return { x: clientX - box.left, y: clientY - box.top };
}
