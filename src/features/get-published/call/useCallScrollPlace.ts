import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';

/** From here on the button in the page is out of reach. */
const START_BUTTON_END = 410;

/** What the header lies over, and whether the page's own start button is near. It redraws only when one changes. */
export function useCallScrollPlace() {
  const { width } = useWindowDimensions();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [isOverPicture, setIsOverPicture] = useState(true);
  const [isNearTop, setIsNearTop] = useState(true);
  const hasScrolledRef = useRef(false);
  const pictureEnd = width * 0.4 - insets.top - topNavHeight - subnavHeight;

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setIsOverPicture(y <= Math.max(0, pictureEnd));
    // The first event is that of the page's return to where it was left.
    if (hasScrolledRef.current) setIsNearTop(y <= START_BUTTON_END);
    hasScrolledRef.current = true;
  };
  return { isOverPicture, isNearTop, onScroll };
}
