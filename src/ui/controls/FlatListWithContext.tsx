import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { createScrollViewWithContext } from './createScrollViewWithContext';

/** The long list of the app's screens; it draws the items near the viewport only. */
export const FlatListWithContext = createScrollViewWithContext(List);

function List<Item>(props: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  return <FlatList {...props} />;
}
