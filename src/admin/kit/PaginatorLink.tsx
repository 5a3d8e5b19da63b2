import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';

interface PaginatorLinkProps {
  /** Counted from 0. */
  readonly pageNum: number;
  readonly children: ReactNode;
}

/** Shows another page of the list on the same screen, from its beginning. */
export function PaginatorLink({ pageNum, children }: PaginatorLinkProps) {
  const router = useRouter();
  const { scrollHandleRef } = useScrollContext();
  const open = () => {
    router.replaceParams({ page: String(pageNum + 1), section: null });
    scrollHandleRef.current?.scrollTo({ y: 0 });
  };

  return (
    <Pressable
      accessibilityLabel={t('pageNumber', { page: pageNum + 1 })}
      accessibilityRole="link"
      hitSlop={6}
      onPress={open}
    >
      {children}
    </Pressable>
  );
}
