import { useRef } from 'react';

import { isGoogleLoadError } from './isGoogleLoadError';

/** Remembers why contacts could not be connected. Where the member can do nothing about it, they go on, once. */
export function useConnectError() {
  const lastErrorRef = useRef<Error | null>(null);
  const hasGivenUpRef = useRef(false);
  return {
    getMessage: () => lastErrorRef.current?.message ?? null,
    record: (error: Error, goOn: () => void) => {
      lastErrorRef.current = error;
      if (!isGoogleLoadError(error) || hasGivenUpRef.current) return;
      hasGivenUpRef.current = true;
      goOn();
    },
  };
}
