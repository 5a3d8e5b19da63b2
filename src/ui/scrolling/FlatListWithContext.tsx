import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { createScrollViewWithContext } from './createScrollViewWithContext';

/** The long list of the app's screens; it draws the items near the viewport only. */
export const FlatListWithContext = createScrollViewWithContext(List);

/** A row is drawn again only for a new item, or when the caller draws rows in another way. The types don't know it yet. */
export const KEEP_ROWS = { strictMode: true };

function List<Item>(props: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  return <FlatList {...KEEP_ROWS} {...props} />;
}
