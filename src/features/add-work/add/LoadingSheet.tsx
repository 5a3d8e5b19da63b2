import { useEffect, useState } from 'react';

import { ShortModal } from '@/ui/dialogs/ShortModal';
import { LoadingContent } from '@/ui/theme/LoadingContent';

/** A quick answer shows no sheet. */
const DELAY_MS = 400;

interface LoadingSheetProps {
  readonly error?: Error;
  readonly onRetry?: () => void;
  readonly onClose: () => void;
}

/** Holds the place of a modal that can't open yet, with a way back. */
export function LoadingSheet({ error, onRetry, onClose }: LoadingSheetProps) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, DELAY_MS, true);
    return () => clearTimeout(timer);
  }, []);

  return error || isLate ? (
    <ShortModal onClose={onClose}>
      <LoadingContent
        req={{ data: null, error, refresh: onRetry }}
        spinnerTimeout={0}
        style={{ minHeight: 200 }}
      >
        {() => null}
      </LoadingContent>
    </ShortModal>
  ) : null;
}
