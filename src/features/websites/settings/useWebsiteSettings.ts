import { useEffect, useEffectEvent, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { createQueue } from '@/core/requests/createQueue';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { fetchWebsiteSettings } from '../websiteApi';
import type { WebsiteSettingsRecord } from '../websiteSettings';

/** Tells "none" from "not loaded yet". */
interface FoundWebsite {
  readonly settings: WebsiteSettingsRecord | null;
}

interface WebsiteSettingsOptions {
  readonly slug: string;
  readonly fetchSettings?: (
    apiClient: ApiClient,
    params: { readonly slug: string },
  ) => Promise<WebsiteSettingsRecord | null>;
  /** What hangs on the settings; a reload ends with it. */
  readonly onLoad: (settings: WebsiteSettingsRecord | null, isFirst: boolean) => unknown;
}

/** The settings of a profile's website and their changes, one after another: a load shows what was sent before it. */
export function useWebsiteSettings(options: WebsiteSettingsOptions) {
  const { slug, fetchSettings = fetchWebsiteSettings, onLoad } = options;
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<FoundWebsite>();
  const [inOrder] = useState(createQueue);

  const load = (isFirst: boolean) =>
    inOrder(async () => {
      actions.start();
      try {
        const settings = await fetchSettings(apiClient, { slug });
        actions.success({ settings });
        await onLoad(settings, isFirst);
      } catch (error) {
        actions.fail(normalizeError(error));
      }
    });
  const loadFirst = useEffectEvent(() => void load(true));
  useEffect(() => loadFirst(), [slug]);

  /** Tells whether the change was taken; the member hears of a failure. */
  async function send(change: (client: ApiClient) => Promise<unknown>): Promise<boolean> {
    try {
      await inOrder(() => change(apiClient));
      return true;
    } catch (error) {
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: t('somethingWentWrongMessage') });
      return false;
    }
  }

  return { req, reload: () => load(false), send };
}

export type WebsiteSettingsSource = ReturnType<typeof useWebsiteSettings>;
