import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { fetchAgencyProfile, getRosterThing } from '@/domain/profile/agencyRosterApi';
import { addProfileToAgency } from '@/domain/profile/creditedProfileApi';
import type { Profile } from '@/domain/profile/profile';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { lightColors } from '@/ui/theme/palette';

import { ACCEPTED_COLOR } from './statusColors';

/** Not yet while the agency has to confirm it: naming an agency as theirs is up to the models. */
async function isOnRoster(apiClient: ApiClient, entry: Parameters<typeof fetchAgencyProfile>[1]) {
  return (await fetchAgencyProfile(apiClient, entry))?.reviewStatus === 'verified';
}

interface AddToRosterButtonProps {
  readonly agency: Profile;
  readonly profile: Profile;
}

/** Takes a scouted talent among those whom the agency represents. */
export function AddToRosterButton({ agency, profile }: AddToRosterButtonProps) {
  const apiClient = useApiClient();
  const entry = { agencySlug: agency.slug, creativeSlug: profile.slug };
  const { req, actions } = useFetcher(isOnRoster, entry, { about: getRosterThing(agency.slug) });
  const [isBusy, run] = useAction(t('unableToAddToRoster'));
  const isAdded = req.data ?? (req.error ? false : null);

  const add = async () => {
    const isSure = await showConfirmDialog({
      title: t('addToRosterTitle', { name: profile.fullName }),
      message: t('addToRosterText'),
      confirmLabel: t('addToRoster'),
    });
    if (!isSure) return;
    await run(async () => {
      await addProfileToAgency(apiClient, { agencySlug: agency.slug, profileSlug: profile.slug });
      actions.success(true);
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
      {isAdded === null ? (
        ' '
      ) : (
        <IconLabel color={ACCEPTED_COLOR} icon={isAdded ? CheckThinIcon : PlusThinIcon} iconSize={18}>
          {t(isAdded ? 'isOnRoster' : 'addToRoster')}
        </IconLabel>
      )}
    </SimpleButton>
  );
}
