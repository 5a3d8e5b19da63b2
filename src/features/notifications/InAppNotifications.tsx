import type { ReactNode } from 'react';

export function InAppNotifications(): ReactNode {
  return null;
}
