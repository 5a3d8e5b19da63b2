import { createContext, type ReactNode, use, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { InvariantError } from '@/core/errors';
import { getTouchEndProps } from '@/platform/touchEnd';

type PressHandler = (event: unknown) => void;

interface RootViewContextValue {
  /** Tells `handler` of every touch that ends inside the root view, until the returned function is called. */
  readonly subscribeToPress: (handler: PressHandler) => () => void;
}

export const RootViewContext = createContext<RootViewContextValue | null>(null);

interface RootViewProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The outermost view of the app or of a modal; open popups learn here of a touch outside of them. */
export function RootView({ style, children }: RootViewProps) {
  const [{ context, touchEndProps }] = useState(createPressList);
  return (
    <View {...touchEndProps} style={style}>
      <RootViewContext value={context}>{children}</RootViewContext>
    </View>
  );
}

export function useRootViewContext(): RootViewContextValue {
  const context = use(RootViewContext);
  if (!context) throw new InvariantError('Missing root view context');
  return context;
}

function createPressList() {
  let handlers: readonly PressHandler[] = [];
  const context: RootViewContextValue = {
    subscribeToPress(added) {
      handlers = [...handlers, added];
      return () => {
        handlers = handlers.filter((handler) => handler !== added);
      };
    },
  };
  const touchEndProps = getTouchEndProps((event) => {
    for (const handler of handlers) handler(event);
  });
  return { context, touchEndProps };
}
