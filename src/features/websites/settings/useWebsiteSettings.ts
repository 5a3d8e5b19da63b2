import { useEffect, useEffectEvent } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useLatestRun } from '@/core/requests/useLatestRun';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { fetchWebsiteSettings, type FoundWebsite } from '@/domain/websites/websiteApi';
import { useReturn } from '@/ui/loading/useReturn';

import type { WebsiteSettingsRecord } from '../websiteSettings';

interface WebsiteSettingsOptions {
  readonly slug: string;
  readonly fetchSettings?: typeof fetchWebsiteSettings;
  /** What hangs on the settings; a reload ends with it. */
  readonly onLoad: (settings: WebsiteSettingsRecord | null, isFirst: boolean) => unknown;
}

/** The settings of a profile's website, and what loads them again. */
export function useWebsiteSettings(options: WebsiteSettingsOptions) {
  const { slug, fetchSettings = fetchWebsiteSettings, onLoad } = options;
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<FoundWebsite>();
  const begin = useLatestRun();

  const load = async (isFirst: boolean) => {
    const isLatest = begin();
    actions.start();
    try {
      const settings = await fetchSettings(apiClient, { slug });
      if (!isLatest()) return;
      actions.success({ settings });
      await onLoad(settings, isFirst);
    } catch (error) {
      if (isLatest()) actions.fail(normalizeError(error));
    }
  };
  const loadFirst = useEffectEvent(() => void load(true));
  useEffect(() => loadFirst(), [slug]);

  /** A colleague may have changed them meanwhile, or our staff connected a domain. Without an answer they stay as they are. */
  useReturn(async () => {
    if (req.loading) return;
    const isLatest = begin();
    const settings = await fetchSettings(apiClient, { slug }).catch(() => undefined);
    if (settings !== undefined && isLatest()) actions.success({ settings });
  });

  return { req, reload: () => load(false) };
}
