import {
  type ComponentType,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react';
import { type FlatList, type FlatListProps, type ScrollView, type ScrollViewProps, View } from 'react-native';

import { createScrollSource } from './createScrollSource';
import { KeyboardSpacer } from './KeyboardSpacer';
import {
  ScrollContext,
  type ScrollContextValue,
  type ScrollHandle,
  windowScrollContextRef,
} from './ScrollContext';
import { ScrollToFocusedInput } from './ScrollToFocusedInput';
import { type RestoreKey, type ShouldRestoreScroll, useRestoreScroll } from './useRestoreScroll';

export interface ScrollContextProps {
  /** Names the scroll view. "window" is the one that holds a whole screen. */
  readonly id?: string;
  readonly shouldRestoreScroll?: ShouldRestoreScroll;
  /** Tells the content whose position is saved: how many items there are, or the record's slug. */
  readonly restoreScrollKey?: RestoreKey;
  /** Keeps room below the content until it has grown back to the saved position. */
  readonly showRestoredScrollHeight?: boolean;
  /** Keeps the input that the member writes in in view. */
  readonly scrollToFocusedInput?: boolean | 'top';
  readonly showKeyboardSpacer?: boolean;
  /** For scroll bars that take room beside the content; a phone has none. */
  readonly webVerticalScrollbarBehavior?: string;
  readonly ref?: Ref<ScrollHandle>;
}

type ScrollComponent = (props: ScrollViewProps & { readonly ref?: Ref<ScrollView> }) => ReactNode;
type ListComponent = <Item>(props: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) => ReactNode;

type AnyScrollProps = ScrollViewProps &
  Pick<FlatListProps<unknown>, 'ListFooterComponent'> & { readonly ref?: Ref<ScrollView | FlatList> };

/**
 * Makes a scroll view that tells the views inside it where it stands, lets them scroll it,
 * and returns to where it was left. Its reference is the scroll handle.
 */
export function createScrollViewWithContext(
  component: ScrollComponent,
): (props: ScrollViewProps & ScrollContextProps) => ReactNode;
export function createScrollViewWithContext(
  component: ListComponent,
): <Item>(props: FlatListProps<Item> & ScrollContextProps) => ReactNode;
export function createScrollViewWithContext(component: ScrollComponent | ListComponent) {
  const AnyComponent = component as ComponentType<AnyScrollProps>;
  return function ScrollViewWithContext(props: ContextScrollViewProps) {
    return <ContextScrollView {...props} component={AnyComponent} />;
  };
}

type ContextScrollViewProps = Omit<AnyScrollProps, 'ref'> & ScrollContextProps;

function ContextScrollView({
  component: Component,
  ref,
  id,
  shouldRestoreScroll,
  restoreScrollKey,
  showRestoredScrollHeight,
  scrollToFocusedInput,
  showKeyboardSpacer,
  webVerticalScrollbarBehavior: _webVerticalScrollbarBehavior,
  children,
  ...props
}: ContextScrollViewProps & { readonly component: ComponentType<AnyScrollProps> }) {
  const [source] = useState(createScrollSource);
  useImperativeHandle(ref, () => source.handle, [source]);

  const restored = useRestoreScroll({
    scrollContext: { ...source.context, id },
    shouldRestore: shouldRestoreScroll,
    restoreKey: restoreScrollKey,
  });
  const { initialContentOffset } = restored;
  const blankHeight = (showRestoredScrollHeight && restored.restoredHeight) || 0;

  // Views inside tell by its identity whether they stand in another scroll view.
  const scrollContext: ScrollContextValue = useMemo(
    () => ({ ...source.context, id, initialContentOffset }),
    [source, id, initialContentOffset],
  );
  useEffect(() => {
    if (id !== 'window') return undefined;
    windowScrollContextRef.current = scrollContext;
    return () => {
      windowScrollContextRef.current = null;
    };
  }, [id, scrollContext]);

  const appended = (scrollToFocusedInput || showKeyboardSpacer || blankHeight > 0) && (
    <>
      {scrollToFocusedInput ? (
        <ScrollToFocusedInput alignment={scrollToFocusedInput === 'top' ? 'top' : undefined} />
      ) : null}
      {showKeyboardSpacer ? <KeyboardSpacer /> : null}
      {blankHeight ? <View style={{ height: blankHeight }} /> : null}
    </>
  );
  // A list draws no children of its own: its footer takes what comes after the items.
  const isList = 'data' in props;

  return (
    <ScrollContext value={scrollContext}>
      <Component
        scrollToOverflowEnabled={Boolean(scrollToFocusedInput)}
        {...props}
        {...(isList && appended && { ListFooterComponent: joinFooter(props.ListFooterComponent, appended) })}
        id={id}
        onContentSizeChange={(width, height) => {
          source.recordContentSize(width, height);
          props.onContentSizeChange?.(width, height);
          restored.onContentGrowth({ width, height: height - blankHeight });
        }}
        onFocus={(event) => {
          source.tellFocus();
          props.onFocus?.(event);
        }}
        onLayout={'onLayout' in props ? props.onLayout : (event) => source.recordLayout(event)}
        onMomentumScrollEnd={(event) => source.tellScroll(event, props.onMomentumScrollEnd)}
        onScroll={(event) => source.tellScroll(event, props.onScroll)}
        ref={(scrollView) => source.attach(scrollView)}
        scrollEventThrottle={props.scrollEventThrottle ?? (props.onScroll ? 16 : 100)}
      >
        {isList ? null : children}
        {isList ? null : appended}
      </Component>
    </ScrollContext>
  );
}

function joinFooter(Footer: AnyScrollProps['ListFooterComponent'], appended: ReactNode) {
  return (
    <>
      {!Footer || isValidElement(Footer) ? Footer : <Footer />}
      {appended}
    </>
  );
}
