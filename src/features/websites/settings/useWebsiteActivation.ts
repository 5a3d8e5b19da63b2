import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { sendOrRefresh } from '@/core/requests/refusals';
import { t } from '@/core/texts/translations';
import { updateBioLinksEnabled, updateWebsiteEnabled } from '@/domain/websites/websiteApi';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

import { wasTaken } from '../wasTaken';
import type { WebsiteSettingsRecord } from '../websiteSettings';

type Card = 'website' | 'bioLink';

/** So long the card stays busy behind the customizer that opens over it. */
const SETTLE_MS = 2000;

interface WebsiteActivationOptions {
  readonly slug: string;
  readonly settings: WebsiteSettingsRecord | null;
  readonly onRefresh: () => Promise<void>;
  readonly onCustomize: (card: Card) => void;
}

/** Whether the pages are on, and how they are switched. */
export function useWebsiteActivation(options: WebsiteActivationOptions) {
  const { slug, settings, onRefresh, onCustomize } = options;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [busyCard, setBusyCard] = useState<Card | null>(null);
  const isLegacy = settings?.template === 'legacy';
  const isOn = {
    website: settings?.enabled === true,
    bioLink: settings?.bioLinksEnabled === true && !isLegacy,
  };

  async function switchTo(card: Card, enabled: boolean) {
    setBusyCard(card);
    const update = card === 'website' ? updateWebsiteEnabled : updateBioLinksEnabled;
    const send = () => update(apiClient, { slug, enabled });
    if (await wasTaken(sendOrRefresh(send, onRefresh))) await onRefresh();
  }

  async function activateNow(card: Card) {
    if (!isOn[card]) {
      await switchTo(card, true);
      setTimeout(() => setBusyCard((busy) => (busy === card ? null : busy)), SETTLE_MS);
    }
    onCustomize(card);
  }

  async function activate(card: Card) {
    if (card === 'website' || isOn.bioLink || !isLegacy) {
      await activateNow(card);
      return;
    }
    // The old template has no page of links.
    const wantsTheme = await showConfirmDialog({
      title: t('themeUpdateRequired'),
      message: t('chooseANewWebsiteThemeTo'),
      confirmLabel: t('chooseNewTheme'),
      cancelLabel: t('cancel'),
    });
    if (wantsTheme) await activateNow('website');
  }

  async function deactivate(card: Card) {
    const isSure = await showConfirmDialog({
      confirmLabel: t(card === 'website' ? 'deactivateWebsite' : 'deactivateLinkInBio'),
      confirmColor: colors.destructiveFg,
    });
    if (!isSure) return;
    await switchTo(card, false);
    setBusyCard(null);
  }

  return { isOn, busyCard, activate, deactivate };
}
