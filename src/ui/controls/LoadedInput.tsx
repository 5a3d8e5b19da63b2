import { type ComponentType, useEffect, useEffectEvent } from 'react';

import type { FetcherResult } from '@/core/requests/useFetcher';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { CustomInput, type FormInputProps } from './Form';

interface LoadedInputProps {
  readonly fetcher: Pick<FetcherResult<unknown>, 'req' | 'refresh'>;
  readonly input: ComponentType<FormInputProps>;
}

/** The input of a setting that is loaded by itself: nobody saves over what they haven't seen. */
export function LoadedInput({ fetcher: { req, refresh }, input: Input }: LoadedInputProps) {
  const { data, loading, error } = req;
  const isMissing = data === null;
  const loadAgain = useEffectEvent(() => {
    if (isMissing && error) void refresh();
  });
  useEffect(() => loadAgain(), []);

  return (
    <CustomInput name="value">
      {(binding) => (
        <LoadingContent req={{ data, error: isMissing && !loading ? error : null, refresh }}>
          {(loaded) => <Input {...binding} defaultValue={loaded} />}
        </LoadingContent>
      )}
    </CustomInput>
  );
}
