import { useEffect, useRef } from 'react';

import { t } from '@/core/texts/translations';
import { announce } from '@/platform/announce';

/** Says how many suggestions came in, while whoever hears the app is still in the text field. */
export function useSuggestionCount(count: number) {
  const lastRef = useRef(0);
  useEffect(() => {
    if (count > lastRef.current) announce(t('suggestionCount', { count }));
    lastRef.current = count;
  }, [count]);
}
