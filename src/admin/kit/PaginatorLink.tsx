import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useRouter } from '@/navigation/router';

interface PaginatorLinkProps {
  /** Counted from 0. */
  readonly pageNum: number;
  readonly children: ReactNode;
}

/** Shows another page of the list on the same screen. */
export function PaginatorLink({ pageNum, children }: PaginatorLinkProps) {
  const router = useRouter();
  return (
    <Pressable
      accessibilityLabel={`Page ${pageNum + 1}`}
      accessibilityRole="link"
      hitSlop={6}
      onPress={() => router.replaceParams({ page: String(pageNum + 1), section: null })}
    >
      {children}
    </Pressable>
  );
}
