import { t } from '@/core/texts/translations';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { closePublisher, reopenPublisher } from '@/features/account-deletion/deleteRequestApi';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

import { AdminPublisherAccountStatusDialog } from './AdminPublisherAccountStatusDialog';
import { AdminSidebarButton } from './AdminSidebarButton';
import { decideOnPublisher } from './profileActionApi';
import type { RunProfileAction } from './useProfileAction';

interface PublisherButtonsProps {
  readonly publisher: Profile;
  readonly run: RunProfileAction;
  readonly onRefresh?: () => unknown;
}

/** What staff do with the account of a magazine. */
export function PublisherButtons({ publisher, run, onRefresh }: PublisherButtonsProps) {
  const { slug, publisherAccountStatus } = publisher;
  const { colors, theme } = useTheme();
  const [isChoosing, , openChoice, closeChoice] = useToggleState(false);
  const isClosed = publisherAccountStatus === PublisherAccountStatus.Closed;

  async function changeStatus() {
    const { Open, Closed } = PublisherAccountStatus;
    const title = t(isClosed ? 'reopenPublisher' : 'closePublisher');
    const message = t(isClosed ? 'reopenPublisherConfirm' : 'closePublisherConfirm');
    if (!(await showConfirmDialog({ theme, title, message }))) return;
    await run(
      (apiClient) =>
        decideOnPublisher(apiClient, publisher, isClosed ? Open : Closed, () =>
          (isClosed ? reopenPublisher : closePublisher)(apiClient, { slug }),
        ),
      t(isClosed ? 'publisherReopened' : 'publisherClosed'),
    );
  }

  return (
    <>
      <AdminSidebarButton icon={InfoCircleOutlineIcon} label={t('publisherStatus')} onPress={openChoice} />
      <AdminSidebarButton
        color={isClosed ? colors.fg : colors.destructiveFg}
        icon={BlockIcon}
        label={t(isClosed ? 'reopenPublisherShort' : 'close')}
        onPress={changeStatus}
      />
      {isChoosing ? (
        <AdminPublisherAccountStatusDialog
          onChangeStatus={onRefresh}
          onClose={closeChoice}
          publisher={publisher}
        />
      ) : null}
    </>
  );
}
