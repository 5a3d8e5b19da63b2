import { useSyncExternalStore } from 'react';

import { useKeyboardShowing } from './KeyboardSpacer';
import { useScrollContext } from './ScrollContext';

/** Two lines and the room around them, however little the keyboard leaves. */
const LEAST_ROOM = 70;

const subscribeToNothing = () => () => undefined;

/** How high a text field may be while the member writes in it, so that every line shows; null while they don't. */
export function useWritingRoom(isFocused: boolean): number | null {
  const { writingRoom } = useScrollContext();
  const isKeyboardShowing = useKeyboardShowing();
  const room = useSyncExternalStore(writingRoom?.subscribe ?? subscribeToNothing, () =>
    isFocused && isKeyboardShowing ? (writingRoom?.get() ?? null) : null,
  );
  return room === null ? null : Math.max(LEAST_ROOM, room);
}
