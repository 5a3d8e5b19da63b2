import { LoadingContent } from '@/ui/loading/LoadingContent';

import { StartStepLayout } from './StartStepLayout';

interface StepLoadingProps {
  readonly error?: Error | null;
  readonly refresh?: () => unknown;
  readonly sendErrorReport?: boolean;
}

/** Stands in for a step until what it is about has come. Who may not have it goes back. */
export function StepLoading({ error, refresh, sendErrorReport }: StepLoadingProps) {
  return (
    <StartStepLayout backFallbackRoute={{ routeName: 'root' }}>
      <LoadingContent req={{ data: null, error, refresh }} sendErrorReport={sendErrorReport}>
        {() => null}
      </LoadingContent>
    </StartStepLayout>
  );
}
