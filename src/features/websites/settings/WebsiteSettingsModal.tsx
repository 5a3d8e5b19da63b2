import type { LoggedInSession } from '@/core/session/session';
import { getWebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';

import { WebsiteSettingsDomainModal } from '../domains/WebsiteSettingsDomainModal';
import { WebsiteLinksCustomizerModal } from '../links/WebsiteLinksCustomizerModal';
import { WebsiteShareModal } from '../share/WebsiteShareModal';
import type { WebsiteSettingsRecord } from '../websiteSettings';
import { CustomizeWebsiteModal } from './CustomizeWebsiteModal';

export type WebsiteModal =
  | 'customizeWebsite'
  | 'customizeLinkInBio'
  | 'links'
  | 'domain'
  | 'shareWebsite'
  | 'shareBioLink'
  | 'websiteLaunched';

interface WebsiteSettingsModalProps {
  /** What the route names; anything else opens nothing. */
  readonly modal: unknown;
  readonly session: LoggedInSession;
  readonly settings: WebsiteSettingsRecord | null;
  readonly onRefresh: () => Promise<void>;
  readonly onClose: () => void;
}

/** What is open over the section. */
export function WebsiteSettingsModal(props: WebsiteSettingsModalProps) {
  const { session, settings, onRefresh, onClose } = props;
  const { profile, detail, account } = session;
  const modal = props.modal as WebsiteModal;

  switch (modal) {
    case 'customizeWebsite':
    case 'customizeLinkInBio':
      return (
        <CustomizeWebsiteModal
          initialPage={modal === 'customizeWebsite' ? 'home' : 'links'}
          onClose={onClose}
          onRefresh={onRefresh}
          profile={profile}
          publicWorkCount={detail.publicWorkCount}
          templateSettings={getWebsiteTemplateSettings(settings)}
          websiteId={settings?.id ?? null}
        />
      );
    case 'links':
      return settings ? (
        <WebsiteLinksCustomizerModal
          contact={detail.contact ?? {}}
          oldSlug={account.oldSlug}
          onClose={onClose}
          profileSlug={profile.slug}
          settings={settings}
        />
      ) : null;
    case 'domain':
      return settings ? (
        <WebsiteSettingsDomainModal
          onClose={onClose}
          refresh={onRefresh}
          session={session}
          settings={settings}
        />
      ) : null;
    case 'shareWebsite':
    case 'shareBioLink':
    case 'websiteLaunched':
      return (
        <WebsiteShareModal
          launch={modal === 'websiteLaunched'}
          onClose={onClose}
          profile={profile}
          shareType={modal === 'shareBioLink' ? 'bioLink' : 'website'}
        />
      );
    default:
      return null;
  }
}
