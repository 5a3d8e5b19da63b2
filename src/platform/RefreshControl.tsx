import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';

/** Calls `onRefresh` when the member pulls a scroll view down. It goes into that view's `refreshControl`. */
export function RefreshControl(props: RefreshControlProps) {
  return <NativeRefreshControl {...props} />;
}
