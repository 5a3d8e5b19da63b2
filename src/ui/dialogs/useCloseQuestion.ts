import { useRef } from 'react';

/**
 * Closes a modal once its owner agrees. While the owner thinks (a question may be on screen), further attempts
 * ask nothing. The promise says whether the modal closes.
 */
export function useCloseQuestion(
  onBeforeClose: (() => boolean | Promise<boolean>) | undefined,
  close: () => void,
): () => Promise<boolean> {
  const isAsking = useRef(false);

  return async () => {
    if (isAsking.current) return false;
    isAsking.current = true;
    const isAllowed = !onBeforeClose || (await ask(onBeforeClose));
    isAsking.current = false;
    if (isAllowed) close();
    return isAllowed;
  };
}

async function ask(onBeforeClose: () => boolean | Promise<boolean>): Promise<boolean> {
  try {
    return (await onBeforeClose()) !== false;
  } catch (error) {
    console.error('Error calling onBeforeClose', error);
    return true;
  }
}
