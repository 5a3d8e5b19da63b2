import { createScrollViewWithContext } from './createScrollViewWithContext';
import { ScrollView } from './ScrollView';

/** The scroll view of the app's screens. */
export const ScrollViewWithContext = createScrollViewWithContext(ScrollView);
