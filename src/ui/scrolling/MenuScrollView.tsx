import { MenuTouches } from '@/platform/MenuTouches';

import { createScrollViewWithContext } from './createScrollViewWithContext';
import { ScrollView, type ScrollViewProps } from './ScrollView';

/** The rows of a menu, which lies over what follows its field. Presses leave the keyboard open. */
export const MenuScrollView = createScrollViewWithContext(MenuScroll);

function MenuScroll(props: ScrollViewProps) {
  return (
    <MenuTouches>
      <ScrollView keyboardShouldPersistTaps="always" {...props} />
    </MenuTouches>
  );
}
