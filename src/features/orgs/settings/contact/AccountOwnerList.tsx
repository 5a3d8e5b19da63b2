import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { AccountOwner, Profile } from '@/domain/profile/profile';
import { fetchOwnedProfiles } from '@/domain/profile/profileApi';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { EditableSettingGroup } from '@/ui/controls/settings/EditableSettingGroup';
import { EditableSettingHeading } from '@/ui/controls/settings/EditableSettingHeading';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { InfoRow } from './InfoRow';
import { OwnerEditFormModal } from './OwnerEditFormModal';

interface AccountOwnerListProps {
  readonly session: LoggedInSession;
  readonly onRefresh: () => void;
}

/** The people to whom an organisation's account belongs. Without any it is not there. */
export function AccountOwnerList({ session, onRefresh }: AccountOwnerListProps) {
  const owners = session.account.accountOwners ?? [];
  const isStaff = isStaffAdmin(useLoggedInSession());
  const ids = owners.map(({ id, ownerProfileId }) => ({ id, ownerProfileId }));
  const { data: ownedProfiles } = useFetcher(fetchOwnedProfilesByOwner, ids, {
    enabled: isStaff && ids.length > 0,
  }).req;
  const [edited, setEdited] = useState<AccountOwner | null>(null);
  if (owners.length === 0) return null;

  return (
    <View>
      <EditableSettingHeading>{t('owner')}</EditableSettingHeading>
      <EditableSettingGroup>
        {owners.map((owner) => (
          <View key={owner.id} style={styles.owner}>
            <InfoRow label={t('fullName')} value={owner.fullLegalName} />
            <InfoRow label={t('email')} value={owner.email} />
            <InfoRow label={t('phoneOptional')} value={owner.phone} />
            <View style={styles.button}>
              <SimpleButton height={36} onPress={() => setEdited(owner)} style="outline" textSize={14}>
                {t(isStaff ? 'edit' : 'requestOwnerInfoChange')}
              </SimpleButton>
            </View>
            <OwnedProfiles profiles={(isStaff && ownedProfiles?.get(owner.id)) || null} />
          </View>
        ))}
      </EditableSettingGroup>
      {edited ? (
        <OwnerEditFormModal
          onDone={() => {
            setEdited(null);
            onRefresh();
          }}
          owner={edited}
          session={session}
        />
      ) : null}
    </View>
  );
}

function OwnedProfiles({ profiles }: { readonly profiles: readonly Profile[] | null }) {
  const { colors } = useTheme();
  if (!profiles) return null;
  return (
    <View style={styles.owned}>
      <Text weight={700}>{t('ownedProfiles')}</Text>
      <Text color={colors.errorBg} lineHeight={1.4}>
        {t('ownedProfilesNote')}
      </Text>
      {profiles.map(({ id, fullName, profileLevel }) => (
        <TextLink
          {...getAdminRoute(`/profile/${id}`)}
          color={colors.fg}
          key={id}
          lineHeight={1.8}
          size={14}
          textDecoration="underline"
        >
          {`${fullName} - ${profileLevel}`}
        </TextLink>
      ))}
    </View>
  );
}

/** What else belongs to each owner of an account, by the owner's id. */
async function fetchOwnedProfilesByOwner(
  apiClient: ApiClient,
  owners: readonly Pick<AccountOwner, 'id' | 'ownerProfileId'>[],
): Promise<ReadonlyMap<number, readonly Profile[]>> {
  const load = async ({ id, ownerProfileId }: (typeof owners)[number]) =>
    [id, await fetchOwnedProfiles(apiClient, { id: ownerProfileId })] as const;
  return new Map(await Promise.all(owners.map(load)));
}

const styles = StyleSheet.create({
  owner: { gap: 10, padding: 10 },
  button: { marginTop: 6 },
  owned: { gap: 4, marginTop: 10 },
});
