import { type Ref, useImperativeHandle, useState } from 'react';

import { useRefocused } from '@/navigation/focus';

/** Lets the buttons above the details load them again. */
export interface DetailsHandle {
  readonly refresh: () => void;
}

/** Runs the details' own `refresh`, and gives the key under which their logs start afresh with it. */
export function useDetailsRefresh(ref: Ref<DetailsHandle> | undefined, refresh: () => void): string {
  const [key, setKey] = useState(getTimeKey);
  useRefocused(refresh); // settings and merges are other screens
  useImperativeHandle(ref, () => ({
    refresh() {
      refresh();
      setKey(getTimeKey());
    },
  }));
  return key;
}

const getTimeKey = () => String(Date.now());
