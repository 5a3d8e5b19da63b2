import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { sendSupportEmail } from '@/domain/messages/supportEmail';
import { fetchWebsiteSettings } from '@/domain/websites/websiteApi';
import { useRoutePath } from '@/navigation/useRouteParams';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';

import { updateWebsiteDomainName } from './websiteDomainApi';

export interface DomainOwner {
  readonly session: LoggedInSession;
  readonly isViewerAdmin: boolean;
  readonly domainName: string | null;
  readonly domainNameStatus: string | null;
  /** Loads the website's settings again. */
  readonly refresh: () => unknown;
}

type DomainRequestType = 'registration' | 'change' | 'already-owned';

/**
 * Asks our staff for a domain, which the website names from then on; one that is active stays until the next one is. The
 * staff themselves enter it as it is. Tells whether the request went out.
 */
export function useDomainRequest(owner: DomainOwner) {
  const { session, isViewerAdmin, refresh } = owner;
  const { slug, fullName } = session.profile;
  const viewer = useLoggedInSession();
  // Many businesses have no address of their own; our staff answer whoever asks for them.
  const email = session.account.email || viewer.account.email || '';
  const apiClient = useApiClient();
  const page = useRoutePath();
  const [isBusy, run] = useAction(t('somethingWentWrongMessage'));

  async function send(domain: string, type: DomainRequestType, provider?: string) {
    const isRequest = Boolean(domain) && !isViewerAdmin;
    // The one that was in activation when the page was loaded may serve the website by now.
    const stored = isRequest ? await fetchWebsiteSettings(apiClient, { slug }) : null;
    // First, or a name that our staff never heard of would stay in activation.
    if (isRequest) {
      await sendSupportEmail(apiClient, page, {
        name: fullName,
        email,
        subject: `Domain ${type} request: ${domain}`,
        body: `Domain: ${domain}${provider ? `\n\nProvider: ${provider}` : ''}`,
        path: `/${slug}/settings/website`,
      });
    }
    const keepsActiveDomain = stored?.domainName && stored.domainNameStatus === 'active';
    if (!keepsActiveDomain) await updateWebsiteDomainName(apiClient, { slug, domainName: domain || null });
    await refresh();
    if (isRequest && type === 'change') {
      void showAlertDialog({ title: t('requestSubmitted'), message: t('requestSubmittedDesc') });
    }
  }

  return { isBusy, requestDomain: (...request: Parameters<typeof send>) => run(() => send(...request)) };
}
