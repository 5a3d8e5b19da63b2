import type { ReactNode } from 'react';

/** Content that a page drawn ahead on a server would leave out. */
export function ClientOnly({ children }: { readonly children?: ReactNode }) {
  return children;
}
