import { useEffect, useEffectEvent, useState } from 'react';

import { useIsFocused } from '@/navigation/focus';
import { onBackPress } from '@/platform/backButton';
import { randomUuid } from '@/platform/random';

interface ModalDismissOptions {
  readonly dismiss: () => void;
  /** False once the modal is on its way out: the next press is for the one below. */
  readonly isOpen?: boolean;
}

/** The open modals, the one opened last at the end. */
const openModals: string[] = [];
/** Those whose screen is in front. */
const shownModals = new Set<string>();

/** Lets the back button close the modal while no later one is open. */
export function useModalDismissHandler({ dismiss, isOpen = true }: ModalDismissOptions) {
  const [id] = useState(randomUuid);
  const isFocused = useIsFocused();
  const onDismiss = useEffectEvent(dismiss);

  useEffect(() => {
    if (!isOpen) return undefined;
    openModals.push(id);
    return () => {
      openModals.splice(openModals.indexOf(id), 1);
    };
  }, [id, isOpen]);

  useEffect(() => {
    if (!isOpen || !isFocused) return undefined;
    shownModals.add(id);
    const endBackPress = onBackPress(() => {
      if (openModals.findLast((openId) => shownModals.has(openId)) !== id) return false;
      onDismiss();
      return true;
    });
    return () => {
      shownModals.delete(id);
      endBackPress();
    };
  }, [id, isOpen, isFocused]);
}
