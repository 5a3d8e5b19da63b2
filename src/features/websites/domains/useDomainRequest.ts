import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { sendSupportEmail } from '@/features/settings/supportEmail';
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
  const { session, isViewerAdmin, domainName, domainNameStatus, refresh } = owner;
  const { profile, account } = session;
  const { slug, fullName } = profile;
  const apiClient = useApiClient();
  const page = useRoutePath();
  const [isBusy, run] = useAction(t('somethingWentWrongMessage'));

  async function send(domain: string, type: DomainRequestType, provider?: string) {
    const keepsActiveDomain = !isViewerAdmin && domainName && domainNameStatus === 'active' && domain;
    if (!keepsActiveDomain) {
      await updateWebsiteDomainName(apiClient, { slug, domainName: domain || null });
      await refresh();
    }
    if (!domain || isViewerAdmin) return;

    await sendSupportEmail(apiClient, page, {
      name: fullName,
      email: account.email ?? '',
      subject: `Domain ${type} request: ${domain}`,
      body: `Domain: ${domain}${provider ? `\n\nProvider: ${provider}` : ''}`,
      path: `/${slug}/settings/website`,
    });
    if (type === 'change') {
      void showAlertDialog({ title: t('requestSubmitted'), message: t('requestSubmittedDesc') });
    }
  }

  return { isBusy, requestDomain: (...request: Parameters<typeof send>) => run(() => send(...request)) };
}
