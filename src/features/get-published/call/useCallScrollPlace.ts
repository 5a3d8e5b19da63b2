import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';

import { PICTURE_ASPECT_RATIO } from './CallForWorkDetailLayout';

/** From here on the button in the page is out of reach. */
const START_BUTTON_END = 410;

/** What the header lies over, and whether the page's own start button is near. It redraws only when one changes. */
export function useCallScrollPlace() {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [isOverPicture, setIsOverPicture] = useState(true);
  const [isNearTop, setIsNearTop] = useState(true);
  const hasScrolledRef = useRef(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const pictureHeight = nativeEvent.layoutMeasurement.width / PICTURE_ASPECT_RATIO;
    setIsOverPicture(y <= Math.max(0, pictureHeight - insets.top - topNavHeight - subnavHeight));
    // The first event is that of the page's return to where it was left.
    if (hasScrolledRef.current) setIsNearTop(y <= START_BUTTON_END);
    hasScrolledRef.current = true;
  };
  return { isOverPicture, isNearTop, onScroll };
}
