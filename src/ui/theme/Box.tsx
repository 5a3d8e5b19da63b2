import {
  type ElementType,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Dimensions, type StyleProp, View, type ViewStyle } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';

import { type BoxStyleProps, compileBoxStyle } from './boxStyle';
import { InsideTextContext } from './Text';

export interface BoxProps extends BoxStyleProps {
  /** Drawn in place of a plain view; it gets the compiled style as its `className`. */
  readonly as?: ElementType;
  /** A compiled style that lies under the box's own props. */
  readonly className?: StyleProp<ViewStyle>;
  readonly elProps?: Readonly<Record<string, unknown>>;
  readonly elRef?: Ref<View>;
  /** Has no effect; web pages mark groups with it. */
  readonly role?: string;
  /** Laid over the props one tick after the box is first drawn. */
  readonly _mounted?: BoxStyleProps;
  /** Laid over the props in a window as narrow as a phone's. */
  readonly _mobile?: BoxStyleProps;
  /** Laid over the props in a wider window. */
  readonly _nonmobile?: BoxStyleProps;
  readonly children?: ReactNode;
}

/** A layout element that takes style properties as props, and lays out as web pages do. */
export function Box({
  as: Element,
  className,
  elProps,
  elRef,
  role: _role,
  _mounted,
  _mobile,
  _nonmobile,
  children,
  ...styleProps
}: BoxProps) {
  const isInsideText = use(InsideTextContext);
  if (__DEV__ && isInsideText) console.warn('Box within Text');

  const isMobile = useIsMobileWindow(Boolean(_mobile || _nonmobile));
  const isMounted = useIsMountedForStyle(Boolean(_mounted));
  const ownStyle = compileBoxStyle({
    ...styleProps,
    ...(isMounted && _mounted),
    ...(isMobile ? _mobile : _nonmobile),
  });
  const style = className ? [className, ownStyle] : ownStyle;
  const { role: _elementRole, ...elementProps } = elProps ?? {};

  return Element ? (
    <Element {...elementProps} className={style} ref={elRef}>
      {children}
    </Element>
  ) : (
    <View {...elementProps} style={style} ref={elRef}>
      {children}
    </View>
  );
}

/** A box with its content in the middle. */
export function Center(props: BoxProps) {
  return <Box display="flex" alignItems="center" justifyContent="center" {...props} />;
}

const scrolling = { overflowX: 'hidden', overflowY: 'scroll' } as ViewStyle;

/** A box that scrolls in a web page; a phone's views don't. */
export function ScrollBox({ className, ...props }: BoxProps) {
  return <Box {...props} className={[scrolling, className]} />;
}

function subscribeToWindow(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

const subscribeToNothing = () => () => {};
const getIsMobileWindow = () => isMobileWidth(Dimensions.get('window').width);

/** Redraws the box only when the window passes from one class to the other, and only a box that asks. */
function useIsMobileWindow(isAsked: boolean): boolean {
  return useSyncExternalStore(isAsked ? subscribeToWindow : subscribeToNothing, getIsMobileWindow);
}

/** Turns true one tick after a box with a mount style is first drawn. */
function useIsMountedForStyle(hasMountStyle: boolean): boolean {
  const [isAsked] = useState(hasMountStyle);
  const [isMounted, setIsMounted] = useState(false);

  useEffect(() => {
    if (!isAsked) return undefined;
    const timer = setTimeout(() => setIsMounted(true), 0);
    return () => clearTimeout(timer);
  }, [isAsked]);

  return isMounted;
}
