import type { ReactNode } from 'react';
import type { Insets, StyleProp, ViewStyle } from 'react-native';

import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { type ContentCategoryRouteParams, getContentCategoryRoute } from '@/navigation/routeHelpers';
import { Link } from '@/ui/navigation/Link';

interface ContentCategoryLinkProps extends ContentCategoryRouteParams {
  readonly hitSlop?: Insets;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export function ContentCategoryLink({
  slug,
  feedType,
  feedParams,
  hitSlop,
  style,
  children,
}: ContentCategoryLinkProps) {
  return (
    <Link
      {...getContentCategoryRoute({ slug, feedType, feedParams })}
      accessibilityLabel={getContentCategoryTitleFromSlug(slug)}
      hitSlop={hitSlop}
      style={style}
    >
      {children}
    </Link>
  );
}
