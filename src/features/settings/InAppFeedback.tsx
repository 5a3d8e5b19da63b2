import type { ReactNode } from 'react';

export function InAppFeedback(): ReactNode {
  return null;
}
