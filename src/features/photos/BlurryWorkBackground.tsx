import type { ReactNode } from 'react';

/** A work, blurred, behind a row of works. A phone goes without. */
export function BlurryWorkBackground(_props: { readonly workSlug: string }): ReactNode {
  return null;
}
