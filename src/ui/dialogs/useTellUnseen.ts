import { useEffect, useRef } from 'react';

import { showActionFeedback } from './showActionFeedback';

/** For what a view has begun, and would say itself if it went wrong: tells it in these words once the view is gone. */
export function useTellUnseen(): (message: string) => void {
  const isGoneRef = useRef(false);
  useEffect(() => {
    isGoneRef.current = false;
    return () => {
      isGoneRef.current = true;
    };
  }, []);
  return (message) => {
    if (isGoneRef.current) showActionFeedback({ type: 'error', message });
  };
}
