import type { ReactNode } from 'react';

export function InAppBroadcasts(): ReactNode {
  return null;
}
