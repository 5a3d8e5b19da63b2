import { useEffect, useEffectEvent, useRef } from 'react';

import { getCleanJobPostSlug } from '@/domain/jobs/jobPostRoute';
import { useRefocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

/** Opens the post that the board was opened for; who comes back from it stays on the board. */
export function useTargetJobPost() {
  const { navigate, replaceParams } = useRouter();
  const target = getCleanJobPostSlug(readText(useRouteParams().targetJobPostSlug));
  const wasOpenedRef = useRef(false);
  useRefocused(() => {
    wasOpenedRef.current = false;
  });

  const open = useEffectEvent((slug: string) => {
    if (wasOpenedRef.current) return;
    wasOpenedRef.current = true;
    replaceParams({ targetJobPostSlug: null });
    setTimeout(() => navigate({ routeName: 'job-post-detail', params: { slug } }));
  });
  useEffect(() => {
    if (target) open(target);
  }, [target]);
}
