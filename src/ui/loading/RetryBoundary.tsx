import { type ReactNode, useState } from 'react';

import { t } from '@/core/texts/translations';
import { useTheme } from '@/ui/theme/themes';

import { NiceError } from './NiceError';
import { NonFatalErrorBoundary } from './NonFatalErrorBoundary';

/** A part of a screen that fails alone; the member can try it again. */
export function RetryBoundary({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  const [attempt, setAttempt] = useState(0);
  return (
    <NonFatalErrorBoundary
      key={attempt}
      renderFallback={(error) => (
        <NiceError
          buttonLabel={t('retry')}
          colors={colors}
          error={error}
          onButtonPress={() => setAttempt(attempt + 1)}
        />
      )}
      sendReport
    >
      {children}
    </NonFatalErrorBoundary>
  );
}
