import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { useHideNav } from '@/navigation/navDimensions';
import { NavigationListener } from '@/navigation/router';
import { OpenParts, OpenPartsContext } from '@/ui/controls/openParts';
import { createScrollViewWithContext } from '@/ui/scrolling/createScrollViewWithContext';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';

import { CustomBackdrop } from './CustomBackdrop';
import { ModalPortal } from './ModalPortal';
import { OutsideArea } from './OutsideArea';
import { Sheet, type SheetHandle, type SheetProps } from './Sheet';
import { createCustomSheetBackgroundComponent } from './sheetBackground';
import { SheetFlatList, SheetScrollView } from './SheetScrollView';
import { useCloseQuestion } from './useCloseQuestion';
import { useModalDismissHandler } from './useModalDismissHandler';

export { createCustomSheetBackgroundComponent, CustomBackdrop };

/** The scroll view and the long list for the content of a sheet. */
export const ContentModalScrollView = createScrollViewWithContext(SheetScrollView);
export const ContentModalFlatList = createScrollViewWithContext(SheetFlatList);

const DefaultBackground = createCustomSheetBackgroundComponent();

export interface ContentModalHandle {
  readonly dismiss: () => void;
}

/** What only a web page reads. */
interface WebPageProps {
  readonly mobileWebHeight?: string | number;
  readonly desktopWebHeight?: string | number;
  readonly desktopWebMinHeight?: string | number;
  readonly desktopWebMaxHeight?: string | number;
  readonly desktopWebMaxWidth?: string | number;
  readonly borderRadius?: string | number;
  readonly footerHeight?: number;
  readonly scrollId?: string;
  readonly restoreScrollKey?: string | number | null;
}

/** A function is given what closes the sheet. */
type SheetPart = ReactNode | ((dismiss: () => void) => ReactNode);

interface ContentModalProps extends WebPageProps {
  readonly ref?: Ref<ContentModalHandle>;
  readonly topSnapPoint?: number | `${number}%`;
  readonly header?: SheetPart;
  readonly footer?: SheetPart;
  readonly children?: SheetPart;
  /** `false` for content that scrolls by itself. A few words and a button don't: large letters need the room. */
  readonly handleScroll?: boolean;
  readonly scrollRef?: Ref<ScrollHandle>;
  readonly topPadding?: number;
  readonly backgroundComponent?: ComponentType;
  readonly bottomSheetProps?: Partial<SheetProps>;
  /** What a screen reader calls the sheet; the header's words by default. */
  readonly accessibilityLabel?: string;
  readonly closeOnNav?: boolean;
  /** Keeps the tab bar. */
  readonly disableHideNav?: boolean;
  /** `false` keeps the sheet open. Dragging it down asks nothing. */
  readonly onBeforeClose?: () => boolean | Promise<boolean>;
  readonly onClose: () => void;
  readonly onAnimate?: (fromIndex: number, toIndex: number) => void;
}

/** A sheet over the whole width, with a scrolling body between its header and footer. */
export function ContentModal(props: ContentModalProps) {
  const { ref, topSnapPoint = '70%', topPadding = 0, header, footer, children, scrollRef } = props;
  const { backgroundComponent = DefaultBackground, onClose, onAnimate } = props;
  const sheetRef = useRef<SheetHandle>(null);
  const headerId = useId();
  /** Asked to close from outside, the sheet takes no touches until its owner answers. */
  const [isAsked, setIsAsked] = useState(false);
  const [isOpen, setIsOpen] = useState(true);
  const [parts] = useState(() => new OpenParts());
  const close = useCloseQuestion(props.onBeforeClose, () => sheetRef.current?.close());
  const dismiss = () => void close();

  useHideNav({ enabled: isOpen && !props.disableHideNav });
  useModalDismissHandler({ dismiss, isOpen });
  useImperativeHandle(ref, () => ({ dismiss }));

  const closeFromOutside = async () => {
    setIsAsked(true);
    if (!(await close())) setIsAsked(false);
  };
  const draw = (part: SheetPart) => (typeof part === 'function' ? part(dismiss) : part);
  const body = <SecondPicture>{draw(children)}</SecondPicture>;

  return (
    <ModalPortal isInert={isAsked || !isOpen} isModal={isOpen}>
      {props.closeOnNav ? <NavigationListener onNav={onClose} /> : null}
      <OutsideArea onPress={() => void closeFromOutside()} />
      <Sheet
        accessibilityLabel={props.accessibilityLabel}
        accessibilityLabelledBy={header && !props.accessibilityLabel ? headerId : undefined}
        backdropComponent={CustomBackdrop}
        backgroundComponent={backgroundComponent}
        onAnimate={(from, to) => {
          setIsOpen(to === 0);
          onAnimate?.(from, to);
        }}
        onClose={onClose}
        ref={sheetRef}
        snapPoint={topSnapPoint}
        {...props.bottomSheetProps}
      >
        <OpenPartsContext value={parts}>
          <View style={[styles.content, { paddingTop: topPadding }]}>
            {header ? <View nativeID={headerId}>{draw(header)}</View> : null}
            {props.handleScroll === false ? (
              <View style={styles.body}>{body}</View>
            ) : (
              <ContentModalScrollView
                contentContainerStyle={styles.scrolled}
                ref={scrollRef}
                scrollToOverflowEnabled
                style={styles.body}
              >
                {body}
              </ContentModalScrollView>
            )}
            {draw(footer)}
          </View>
        </OpenPartsContext>
      </Sheet>
    </ModalPortal>
  );
}

/** Draws its content right after the first picture: however much it is, the sheet answers the press at once. */
function SecondPicture({ children }: { readonly children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  body: { flex: 1 },
  scrolled: { flexGrow: 1 },
});
