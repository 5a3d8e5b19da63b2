import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { InertView } from '@/platform/InertView';

import { useDoubleTapShield } from './DoubleTapShield';
import { endLeaving } from './useReportGone';

interface Layer {
  readonly id: string;
  readonly content: ReactNode;
  readonly zIndex: number;
  readonly isModal: boolean;
  readonly isInert: boolean;
}

interface PortalHost {
  readonly put: (layer: Layer) => void;
  readonly remove: (id: string) => void;
}

const PortalContext = createContext<PortalHost | null>(null);
const ScreenPortalContext = createContext(false);
/** How high the layer lies that holds the calling view. */
const LayerHeightContext = createContext(0);

/** Whether portals here lie within one screen: another screen covers them. Otherwise they stay above all screens. */
export function useIsScreenPortal(): boolean {
  return use(ScreenPortalContext);
}

/** Draws what the portals inside it hold above its other content. */
export function PortalProvider({ children }: { readonly children?: ReactNode }) {
  const [layers, setLayers] = useState<readonly Layer[]>([]);
  const [host] = useState<PortalHost>(() => ({
    put: (layer) =>
      setLayers((old) =>
        old.some(({ id }) => id === layer.id)
          ? old.map((other) => (other.id === layer.id ? layer : other))
          : [...old, layer],
      ),
    remove: (id) => setLayers((old) => old.filter((layer) => layer.id !== id)),
  }));
  const isInScreen = use(NavigationRouteContext) !== undefined;
  const topModal = layers.reduce(
    (top, { isModal, zIndex }, index) => (isModal && zIndex >= top.zIndex ? { zIndex, index } : top),
    { zIndex: -Infinity, index: -1 },
  );
  const isCovered = ({ zIndex }: Layer, index: number) =>
    zIndex < topModal.zIndex || (zIndex === topModal.zIndex && index < topModal.index);

  return (
    <PortalContext value={host}>
      <View style={styles.area}>
        <InertView
          inert={topModal.index >= 0}
          onStartShouldSetResponderCapture={endLeaving}
          style={styles.area}
        >
          <ScreenPortalContext value={isInScreen}>
            <LayerHeightContext value={0}>{children}</LayerHeightContext>
          </ScreenPortalContext>
        </InertView>
        {layers.map((layer, index) => (
          <InertView
            inert={layer.isInert || isCovered(layer, index)}
            key={layer.id}
            onStartShouldSetResponderCapture={endLeaving}
            style={[styles.layer, { zIndex: layer.zIndex }]}
          >
            <LayerHeightContext value={layer.zIndex}>{layer.content}</LayerHeightContext>
          </InertView>
        ))}
      </View>
    </PortalContext>
  );
}

interface PortalProps {
  /**
   * Among the portals of one provider a higher one lies above a lower one; of equals, the later one. A portal within
   * another never lies below it.
   */
  readonly zIndex?: number;
  /** Shuts off everything that lies below. */
  readonly isModal?: boolean;
  /** Shuts off what the portal itself holds. */
  readonly isInert?: boolean;
  readonly children?: ReactNode;
}

/** Draws its children above the other content of the nearest `PortalProvider`, with that place's contexts. */
export function Portal({ isModal = false, isInert = false, children, ...props }: PortalProps) {
  const host = use(PortalContext);
  const zIndex = Math.max(props.zIndex ?? 0, use(LayerHeightContext));
  if (!host) throw new InvariantError('Missing portal provider');
  const id = useId();

  // Before the screen is painted, so that a press shows its sheet at once.
  useLayoutEffect(() => {
    host.put({ id, content: children, zIndex, isModal, isInert });
  }, [host, id, children, zIndex, isModal, isInert]);
  useLayoutEffect(() => () => host.remove(id), [host, id]);

  // A quick answer closes a form between the two taps on its button.
  const coverTap = useDoubleTapShield();
  useLayoutEffect(() => (isModal ? coverTap : undefined), [isModal, coverTap]);

  return null;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
