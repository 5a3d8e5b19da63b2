import type { LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { ContentModal } from '@/ui/dialogs/ContentModal';

import type { WebsiteSettingsRecord } from '../websiteSettings';
import { AddDomainWidget } from './AddDomainWidget';

interface WebsiteSettingsDomainModalProps {
  /** The account of the profile whose website it is. */
  readonly session: LoggedInSession;
  readonly settings: WebsiteSettingsRecord;
  readonly refresh: () => unknown;
  readonly onClose: () => void;
}

/** Where a member gets a domain of their own. */
export function WebsiteSettingsDomainModal(props: WebsiteSettingsDomainModalProps) {
  const { session, settings, refresh, onClose } = props;
  const viewer = useSession();
  return (
    <ContentModal accessibilityLabel={t('domain')} closeOnNav onClose={onClose} topSnapPoint={400}>
      {(dismiss) => (
        <AddDomainWidget
          domainName={settings.domainName}
          domainNameStatus={settings.domainNameStatus}
          isViewerAdmin={isStaffAdmin(viewer)}
          onClose={dismiss}
          refresh={refresh}
          session={session}
        />
      )}
    </ContentModal>
  );
}
