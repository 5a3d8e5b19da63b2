import { t } from '@/core/texts/translations';
import { openAddress, openInAppPage } from '@/platform/links';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

/** Opens an address outside the app. Where the phone has nothing to open it with, the member reads so. */
export function openOutside(address: string): void {
  openAddress(address).catch(tellFailure);
}

/** The same for a web page that opens over the app. */
export function openOverApp(url: string): void {
  openInAppPage(url).catch(tellFailure);
}

const tellFailure = () => showActionFeedback({ type: 'error', message: t('unableToOpenLink') });
