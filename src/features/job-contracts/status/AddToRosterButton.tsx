import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { addProfileToAgency } from '@/domain/profile/creditedProfileApi';
import type { Profile } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { lightColors } from '@/ui/theme/palette';

import { ACCEPTED_COLOR } from './statusColors';

interface AddToRosterButtonProps {
  readonly agency: Profile;
  readonly profile: Profile;
}

/** Takes a scouted talent among those whom the agency represents. */
export function AddToRosterButton({ agency, profile }: AddToRosterButtonProps) {
  const apiClient = useApiClient();
  const { data, loading } = useProfileDetailFetcher(profile.slug, profile);
  const [wasAdded, setWasAdded] = useState(false);
  const [isBusy, run] = useAction(t('unableToAddToRoster'));
  // Who has no agency comes without the list.
  const agencies = data?.agencies ?? (loading ? null : []);
  const isAdded = wasAdded || agencies?.some(({ slug }) => slug === agency.slug);

  const add = async () => {
    const isSure = await showConfirmDialog({
      title: t('addToRosterTitle', { name: profile.fullName }),
      message: t('addToRosterText'),
      confirmLabel: t('addToRoster'),
    });
    if (!isSure) return;
    await run(async () => {
      await addProfileToAgency(apiClient, { agencySlug: agency.slug, profileSlug: profile.slug });
      setWasAdded(true);
    });
  };

  return (
    <SimpleButton
      bg={lightColors.bg}
      customStyle={isAdded && { opacity: 0.5 }}
      disabled={isBusy}
      onPress={isAdded ? undefined : () => void add()}
      style="filled"
    >
      {isAdded === undefined ? (
        ' '
      ) : (
        <IconLabel color={ACCEPTED_COLOR} icon={isAdded ? CheckThinIcon : PlusThinIcon} iconSize={18}>
          {t(isAdded ? 'isOnRoster' : 'addToRoster')}
        </IconLabel>
      )}
    </SimpleButton>
  );
}
