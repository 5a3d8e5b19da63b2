import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { fetchOrgCategory } from '../../publisherCallApi';

/** A new cover is stored at once, but only the call itself tells its id. */
export function useCoverId(
  { id: categoryId, heroUuid }: Pick<SubmissionCategory, 'id' | 'heroUuid'>,
  onRead: (heroUuid: string | null) => void,
) {
  const apiClient = useApiClient();
  const latestRef = useRef(Promise.resolve(heroUuid));

  const read = () => {
    const reading = fetchOrgCategory(apiClient, { categoryId }).then((call) => {
      if (latestRef.current === reading) onRead(call.heroUuid);
      return call.heroUuid;
    });
    latestRef.current = reading;
    return reading;
  };
  return {
    /** To be called once the call has another cover. */
    read,
    /** Waits for what is being read, and reads again what could not be read. */
    getLatest: () => latestRef.current.catch(read),
  };
}
