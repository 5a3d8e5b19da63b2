import { useEffect, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';

import { showActionFeedback } from './showActionFeedback';

/** For what a view has begun, and would say itself if it went wrong: tells it in these words once the view is gone. */
export function useTellUnseen(): (message: string) => void {
  const apiClient = useApiClient();
  const [hasMemberLeft] = useState(() => apiClient.watchMember()); // the next one has nothing to do with it
  const isGoneRef = useRef(false);
  useEffect(() => {
    isGoneRef.current = false;
    return () => {
      isGoneRef.current = true;
    };
  }, []);
  return (message) => {
    if (isGoneRef.current && !hasMemberLeft()) showActionFeedback({ type: 'error', message });
  };
}
