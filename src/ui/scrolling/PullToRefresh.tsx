import type { RefreshControlProps } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';
import { useTheme } from '@/ui/theme/themes';

type PullToRefreshProps = Omit<RefreshControlProps, 'refreshing' | 'colors' | 'tintColor'>;

/** For a scroll view's `refreshControl`, where the content itself shows that it loads. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { colors } = useTheme();
  return (
    <RefreshControl {...props} colors={[colors.semiMuted]} refreshing={false} tintColor={colors.semiMuted} />
  );
}
