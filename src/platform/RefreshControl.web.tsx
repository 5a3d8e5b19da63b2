import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

/** A finger that comes this far means it. */
const REFRESH_DISTANCE = 80;

/** The toolkit wraps its scroll view into this, and leaves the rest to us. */
export function RefreshControl(props: RefreshControlProps) {
  const { onRefresh, tintColor, progressViewOffset = 0, style, children } = props;
  const areaRef = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  // The list of a chat stands on its head: it is turned once, inside, and pulled up from its end.
  const { transform, ...place } = StyleSheet.flatten(style) ?? {};
  const direction = JSON.stringify(transform ?? null).includes('scale') ? -1 : 1;
  const refresh = useEffectEvent(() => onRefresh?.());
  useEffect(
    () => watchPull(areaRef.current as unknown as HTMLElement, direction, setDistance, () => refresh()),
    [direction],
  );

  return (
    <View ref={areaRef} style={place}>
      {children}
      {distance > 0 ? (
        <View
          style={[
            styles.sign,
            direction > 0 ? { top: progressViewOffset } : { bottom: progressViewOffset },
            {
              opacity: distance / REFRESH_DISTANCE,
              transform: [{ translateY: (direction * Math.min(distance, REFRESH_DISTANCE)) / 2 }],
            },
          ]}
        >
          <ActivityIndicator color={tintColor} />
        </View>
      ) : null}
    </View>
  );
}

/** Follows a finger that pulls the content down from its top; `direction` is -1 where that is at the bottom. */
function watchPull(
  area: HTMLElement,
  direction: 1 | -1,
  onMove: (distance: number) => void,
  onRefresh: () => void,
) {
  const content = area.firstElementChild as HTMLElement;
  content.style.overscrollBehaviorY = 'contain'; // the browser would load the whole page anew
  let start: Touch | null = null;
  let distance = 0;

  const moveTo = (next: number) => {
    if (next === distance) return;
    distance = next;
    onMove(next);
  };
  const begin = ({ touches, target }: TouchEvent) => {
    start = touches.length === 1 && content.scrollTop <= 0 ? touches[0]! : null;
    // What the finger holds may leave the page meanwhile: then only that hears of the end.
    for (const name of ['touchend', 'touchcancel']) {
      target?.addEventListener(name, end, { once: true, signal: stop.signal });
    }
  };
  const move = ({ touches }: TouchEvent) => {
    if (!start) return;
    const x = touches[0]!.clientX - start.clientX;
    const y = direction * (touches[0]!.clientY - start.clientY);
    const isPulling = content.scrollTop <= 0 && touches.length === 1 && (distance > 0 || y > Math.abs(x));
    moveTo(isPulling ? Math.max(0, y) : 0);
  };
  const end = ({ type }: Event) => {
    if (type === 'touchend' && distance >= REFRESH_DISTANCE) onRefresh();
    start = null;
    moveTo(0);
  };

  const listeners = { touchstart: begin, touchmove: move } as const;
  const stop = new AbortController();
  for (const [name, listener] of Object.entries(listeners)) {
    area.addEventListener(name, listener as EventListener, { passive: true, signal: stop.signal });
  }
  return () => stop.abort();
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
