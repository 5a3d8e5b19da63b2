import { useEffect, useState } from 'react';

import { useRouter } from '@/navigation/router';

const HISTORY_KEY = 'postedJobPostSlug';

/** The post that the viewer comes from posting. Each visit of the screen announces a post once. */
export function useJustPostedSlug(routeSlug: string | null): string | null {
  const { getHistoryStateValue, setHistoryStateValue } = useRouter();
  const [slug] = useState(() => (routeSlug === getHistoryStateValue(HISTORY_KEY) ? null : routeSlug));

  useEffect(() => {
    if (slug) setHistoryStateValue(HISTORY_KEY, slug);
  }, [slug, setHistoryStateValue]);
  return slug;
}
