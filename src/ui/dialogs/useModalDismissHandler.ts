import { useEffect, useEffectEvent } from 'react';

import { useScreenNavigation } from '@/core/screenNavigation';
import { onBackPress } from '@/platform/backButton';

interface ModalDismissOptions {
  readonly dismiss: () => void;
  /** False once the modal is on its way out: the next press is for the one below. */
  readonly isOpen?: boolean;
}

interface OpenModal {
  readonly isInFront: () => boolean;
}

/** The one opened last stands at the end. */
const openModals: OpenModal[] = [];

/** Lets the back button close the modal while its screen is in front and no later one there is open. */
export function useModalDismissHandler({ dismiss, isOpen = true }: ModalDismissOptions) {
  const screen = useScreenNavigation();
  const onDismiss = useEffectEvent(dismiss);

  useEffect(() => {
    if (!isOpen) return undefined;
    const modal: OpenModal = { isInFront: () => screen?.isFocused() ?? true };
    openModals.push(modal);
    const endBackPress = onBackPress(() => {
      if (openModals.findLast(({ isInFront }) => isInFront()) !== modal) return false;
      onDismiss();
      return true;
    });
    return () => {
      openModals.splice(openModals.indexOf(modal), 1);
      endBackPress();
    };
  }, [screen, isOpen]);
}
