import { useCallback } from 'react';

/** A callback that hands `arg` to `fn`; it does nothing without `fn`, and stays the same while both do. */
export function useBoundCallback<Arg>(fn: ((arg: Arg) => void) | null | undefined, arg: Arg): () => void {
  return useCallback(() => fn?.(arg), [fn, arg]);
}
