import type { ApiClient } from '@/core/api/ApiClient';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import type { Router } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { updateBioLinksEnabled, updateWebsiteEnabled, updateWebsiteTemplateSettings } from './websiteApi';
import type { WebsiteTemplateSettings } from './websiteTemplateSettings';

interface PublishedWebsite {
  readonly slug: string;
  readonly templateSettings: WebsiteTemplateSettings;
}

/** Puts a member's website and page of links online, and opens their settings. A failure is told to the member. */
export async function publishWebsite(
  apiClient: ApiClient,
  router: Router,
  { slug, templateSettings }: PublishedWebsite,
): Promise<void> {
  try {
    await updateWebsiteEnabled(apiClient, { slug, enabled: true });
    await updateBioLinksEnabled(apiClient, { slug, enabled: true });
    await updateWebsiteTemplateSettings(apiClient, { slug, templateSettings });
    // Who has gone elsewhere meanwhile stays there.
    if (router.isFocused()) router.navigate(getSettingsRoute({ slug, section: 'website' }));
  } catch (error) {
    reportError(error);
    void showAlertDialog({ title: t('somethingWentWrong'), message: t('somethingWentWrongMessage') });
  }
}
