/** A screen's main scroll view. */
export { ScrollViewWithContext as WindowScrollView } from './ScrollViewWithContext';
