import { NavigationRouteContext } from '@react-navigation/native';
import { type RefObject, use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { Point, ScrollContextValue, Size } from './ScrollContext';
import { scrollToPoint } from './scrollToNode';

export type RestoreKey = number | string;

/** `false`, or an answer to whether the position saved with a key may come back. */
export type ShouldRestoreScroll = false | ((savedKey: RestoreKey | undefined) => boolean);

interface SavedPosition {
  readonly offset: Point;
  readonly contentHeight: number;
  readonly restoreKey: RestoreKey | undefined;
}

const MAX_SAVED_POSITIONS = 100;
/** Content that has not come back by then will not: the member must not wait over an empty page. */
const RESTORE_LIMIT = 3000;

const savedPositions = new Map<string, SavedPosition>();

interface RestoreScrollOptions {
  readonly scrollContext: ScrollContextValue;
  readonly shouldRestore?: ShouldRestoreScroll;
  readonly restoreKey?: RestoreKey;
}

interface RestoredScroll {
  readonly initialContentOffset: Point | undefined;
  readonly isRestoredRef: RefObject<boolean>;
  /** Room to keep below the content until the position is restored. */
  readonly restoredHeight: number | undefined;
  /** To be called as the content grows, with its size. */
  readonly onContentGrowth: (contentSize: Size) => void;
}

/**
 * Brings a scroll view that is mounted again on the same screen back to where it was left.
 * A scroll view with neither an id nor a key always starts at its top: nothing tells it from its neighbours.
 */
export function useRestoreScroll(options: RestoreScrollOptions): RestoredScroll {
  const { scrollContext, shouldRestore, restoreKey } = options;
  const { id, scrollViewRef, contentOffsetRef, contentSizeRef, layoutMeasurementRef, addListener } =
    scrollContext;
  const screenKey = use(NavigationRouteContext)?.key ?? '';
  const positionKey = id === undefined && restoreKey === undefined ? null : `${screenKey} ${id ?? ''}`;

  const [saved] = useState(() => (positionKey === null ? undefined : savedPositions.get(positionKey)));
  const [offset, setOffset] = useState<Point>();
  const [isOver, setIsOver] = useState(!saved);
  const isRestoredRef = useRef(!saved);

  // The position may become due later, when enough of a list has loaded again.
  if (saved && !offset && !isOver && mayRestore(saved.restoreKey, shouldRestore, restoreKey))
    setOffset(saved.offset);

  const finish = () => {
    isRestoredRef.current = true;
    setIsOver(true);
  };

  const onContentGrowth = (contentSize: Size) => {
    if (!offset || isRestoredRef.current || !scrollViewRef.current) return;
    scrollToPoint(scrollViewRef.current, { ...offset, animated: false });
    if (isReachable(offset, contentSize, layoutMeasurementRef.current)) finish();
  };

  const onDue = useEffectEvent((dueOffset: Point) => {
    contentOffsetRef.current = dueOffset;
    if (scrollViewRef.current) scrollToPoint(scrollViewRef.current, { ...dueOffset, animated: false });
  });
  const onTimeOver = useEffectEvent(finish);

  useLayoutEffect(() => {
    if (!offset) return undefined;
    onDue(offset);
    const timer = setTimeout(() => onTimeOver(), RESTORE_LIMIT);
    return () => clearTimeout(timer);
  }, [offset]);

  // A member who has begun to scroll is not pulled away.
  const isWaiting = !offset && !isOver;
  useEffect(() => {
    if (!isWaiting) return undefined;
    return addListener?.(({ nativeEvent: { contentOffset } }) => {
      if (contentOffset.x > 0 || contentOffset.y > 0) onTimeOver();
    });
  }, [isWaiting, addListener]);

  const save = useEffectEvent(() => {
    if (positionKey === null || !isRestoredRef.current) return;
    savePosition(positionKey, {
      offset: contentOffsetRef.current ?? { x: 0, y: 0 },
      contentHeight: contentSizeRef.current?.height ?? 0,
      restoreKey,
    });
  });
  useEffect(() => () => save(), []);

  return {
    initialContentOffset: offset,
    isRestoredRef,
    restoredHeight: offset && !isOver ? saved?.contentHeight : undefined,
    onContentGrowth,
  };
}

/** Without a rule of the caller's, a position comes back for the same content only. */
export function mayRestore(
  savedKey: RestoreKey | undefined,
  shouldRestore: ShouldRestoreScroll | undefined,
  restoreKey: RestoreKey | undefined,
): boolean {
  if (shouldRestore === false) return false;
  return shouldRestore ? shouldRestore(savedKey) : savedKey === restoreKey;
}

function isReachable(offset: Point, content: Size, viewport: Size | null): boolean {
  if (!viewport?.height) return false;
  return content.height >= offset.y + viewport.height && content.width >= offset.x + viewport.width;
}

function savePosition(key: string, position: SavedPosition) {
  savedPositions.delete(key);
  if (position.offset.x > 0 || position.offset.y > 0) savedPositions.set(key, position);
  const [oldest] = savedPositions.keys();
  if (savedPositions.size > MAX_SAVED_POSITIONS && oldest !== undefined) savedPositions.delete(oldest);
}
