import { useLayoutEffect, useState } from 'react';

import { createListeners } from '@/core/createListeners';

import { useLateHandler } from './useLateHandler';

/** The modals on their way out. */
const leaving = createListeners();

/** Called when a finger comes down on what lies below or beside them. */
export function endLeaving() {
  leaving.tell();
  return false; // only a look
}

/**
 * Gives what a modal calls when its way out has ended: its owner hears of it once. A touch ends that way early. The owner
 * has taken the modal away by the time that a press follows, which may be meant to open it again.
 */
export function useReportGone(isLeaving: boolean, onClose: () => void): () => void {
  const close = useLateHandler(onClose);
  const [report] = useState(() => {
    let isGone = false;
    return () => {
      if (isGone) return;
      isGone = true;
      close();
    };
  });
  useLayoutEffect(() => (isLeaving ? leaving.subscribe(report) : undefined), [isLeaving, report]);
  return report;
}
