import type { ReactNode } from 'react';

import { usePersistentlyHideableContentState } from './usePersistentlyHideableContentState';

interface PersistentlyHideableContentProps {
  readonly id: string;
  readonly children: (state: {
    readonly isVisible: boolean | null;
    readonly onHide: () => void;
  }) => ReactNode;
}

/** Something that the member can dismiss for good. */
export function PersistentlyHideableContent({ id, children }: PersistentlyHideableContentProps) {
  const [isVisible, onHide] = usePersistentlyHideableContentState({ id });
  return children({ isVisible, onHide });
}
