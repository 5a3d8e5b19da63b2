import { type PointerEvent, useEffect, useEffectEvent, useRef } from 'react';

import type { CropGesturesProps } from './CropGestures.types';

const WHEEL_PAUSE_MS = 150;

interface Touch {
  /** Where each pointer is. */
  readonly points: Map<number, { readonly x: number; readonly y: number }>;
  move: { readonly x: number; readonly y: number } | null;
  /** How far apart two pointers were at first. */
  spread: number;
  /** What the wheel has come to since it began to turn. */
  turned: number;
}

/** Pointers do what fingers do on the phone; so does the wheel together with the control key. */
export function CropGestures(props: CropGesturesProps) {
  const { enabled, onPan, onPanEnd, onPinch, onPinchEnd, children } = props;
  const areaRef = useRef<HTMLDivElement>(null);
  const touchRef = useRef<Touch>({ points: new Map(), move: null, spread: 0, turned: 1 });

  const end = () => {
    const touch = touchRef.current;
    if (touch.move) onPanEnd();
    if (touch.spread) onPinchEnd();
    Object.assign(touch, { move: null, spread: 0 });
  };
  const follow = (event: PointerEvent) => {
    const { points } = touchRef.current;
    points.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const [first, second] = [...points.values()];
    return { x: event.clientX, y: event.clientY, spread: second ? getDistance(first!, second) : 0 };
  };
  const begin = (event: PointerEvent) => {
    if (!enabled || event.button > 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const { x, y, spread } = follow(event);
    end();
    if (touchRef.current.points.size < 2) touchRef.current.move = { x, y };
    else touchRef.current.spread = spread;
  };
  const move = (event: PointerEvent) => {
    const { points, move: start, spread } = touchRef.current;
    if (!enabled || !points.has(event.pointerId)) return;
    const now = follow(event);
    if (start) onPan({ dx: now.x - start.x, dy: now.y - start.y });
    else if (spread) onPinch(now.spread / spread);
  };
  const leave = (event: PointerEvent) => {
    if (touchRef.current.points.delete(event.pointerId)) end();
  };

  const turnWheel = useEffectEvent((event: WheelEvent) => {
    if (!event.ctrlKey) return;
    event.preventDefault(); // the browser would enlarge the whole page
    if (!enabled) return;
    touchRef.current.turned *= Math.exp(-event.deltaY / 200);
    onPinch(touchRef.current.turned);
  });
  const endTurn = useEffectEvent(() => {
    if (touchRef.current.turned !== 1) onPinchEnd();
    touchRef.current.turned = 1;
  });
  useEffect(() => {
    const area = areaRef.current!;
    let pause: ReturnType<typeof setTimeout>;
    const listen = (event: WheelEvent) => {
      turnWheel(event);
      clearTimeout(pause);
      pause = setTimeout(() => endTurn(), WHEEL_PAUSE_MS);
    };
    area.addEventListener('wheel', listen, { passive: false });
    return () => {
      clearTimeout(pause);
      area.removeEventListener('wheel', listen);
    };
  }, []);

  return (
    <div
      onPointerCancel={leave}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={leave}
      ref={areaRef}
      style={{ display: 'flex', flex: 1, touchAction: 'none', cursor: enabled ? 'grab' : undefined }}
    >
      {children}
    </div>
  );
}

const getDistance = (one: { x: number; y: number }, other: { x: number; y: number }) =>
  Math.max(1, Math.hypot(one.x - other.x, one.y - other.y));
