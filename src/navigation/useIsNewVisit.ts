import { useState } from 'react';

import { useRouter } from './router';

/** Whether the member opened this screen just now. One that they come back to shows what it showed, and loads nothing. */
export function useIsNewVisit(): boolean {
  const { getLastNavigationType, isBackInApp } = useRouter();
  const [isNewVisit] = useState(() => getLastNavigationType() !== 'pop' && isBackInApp());
  return isNewVisit;
}
