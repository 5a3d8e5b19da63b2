import type { ReactNode } from 'react';

export function InAppAnnouncements(): ReactNode {
  return null;
}
