import { ScrollView } from '@/ui/theme/ScrollView';

import { createScrollViewWithContext } from './createScrollViewWithContext';

/** The scroll view of the app's screens. */
export const ScrollViewWithContext = createScrollViewWithContext(ScrollView);
