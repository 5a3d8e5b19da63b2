import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { ActionSheetItem, ActionSheetModal } from '@/ui/dialogs/ActionSheetModal';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

interface RosterEntrySheetProps {
  readonly profile: Profile;
  readonly onInvite: (profile: Profile) => void;
  readonly onRemove: (slug: string) => unknown;
  readonly onClose: () => void;
}

/** What an agency can do for, or with, somebody on its roster. */
export function RosterEntrySheet({ profile, onInvite, onRemove, onClose }: RosterEntrySheetProps) {
  const { colors } = useTheme();
  const [isSharing, setIsSharing] = useState(false);
  if (isSharing) return <ContentShareModal {...getProfileContentShareInfo(profile)} onClose={onClose} />;

  const remove = async () => {
    const isSure = await showConfirmDialog({
      title: t('removeNameFromRoster', { name: profile.fullName }),
      confirmLabel: t('remove'),
      confirmColor: colors.destructiveFg,
    });
    if (isSure) onRemove(profile.slug);
  };

  return (
    <ActionSheetModal onClose={onClose} title={profile.fullName}>
      {profile.securityLevel === UnclaimedLevel ? (
        <ActionSheetItem icon={InboxIcon} onSelect={() => onInvite(profile)}>
          {t('invite')}
        </ActionSheetItem>
      ) : null}
      <ActionSheetItem closeSheet={false} icon={ShareOutlineIcon} onSelect={() => setIsSharing(true)}>
        {t('share')}
      </ActionSheetItem>
      <ActionSheetItem icon={XThinIcon} onSelect={() => void remove()}>
        {t('removeFromRoster')}
      </ActionSheetItem>
    </ActionSheetModal>
  );
}
