import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';
import type { Submission } from '@/domain/submissions/submission';

/** One answer for the device, whoever logs in. */
const STORAGE_KEY = 'shouldShowGetPublishedHowItWorks';

/** Whether submitting is still to be explained, null until that is known; and what ends the explaining. */
export function useShouldShowGetPublishedHowItWorks(): readonly [boolean | null, () => void] {
  const apiClient = useApiClient();
  const session = useSession();
  const [initialSlug] = useState(getViewerProfile(session)?.slug ?? null);
  const [shouldShow, setShouldShow] = useState<boolean | null>(initialSlug === null ? true : null);

  useEffect(() => {
    if (initialSlug === null) return undefined;
    let isGone = false;
    getAnswer(apiClient, initialSlug)
      .catch((error: unknown) => {
        console.log('Error getting stored value for how it works', error);
        return true;
      })
      .then((answer) => {
        // The member may have closed the explanation in the meantime.
        if (!isGone) setShouldShow((present) => present ?? answer);
      })
      .catch(() => {});
    return () => {
      isGone = true;
    };
  }, [apiClient, initialSlug]);

  const hide = () => {
    setShouldShow(false);
    storeHidden();
  };
  return [shouldShow, hide];
}

async function getAnswer(apiClient: ApiClient, slug: string): Promise<boolean> {
  const stored = await getValue(STORAGE_KEY);
  if (typeof stored === 'boolean') return stored;

  const path = apiPath`/v2/profiles/${slug}/submissions`;
  const submissions = await apiClient.getRequiredRecords<Submission>(path, 'submission', { limit: 10 });
  const isNew = submissions.length <= 1 && submissions.every(({ status }) => status === 'unfinished');
  if (!isNew) storeHidden();
  return isNew;
}

function storeHidden() {
  setValue(STORAGE_KEY, false).catch((error: unknown) =>
    console.log('Error setting how it works value', error),
  );
}
