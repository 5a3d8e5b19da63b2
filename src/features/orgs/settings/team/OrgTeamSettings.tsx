import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { ProfileRep } from '@/domain/profile/profile';
import { sortReps } from '@/domain/profile/profileRules';
import { useProfileInviteModal } from '@/features/network/useProfileInviteModal';
import { ProfileAutocomplete } from '@/features/people/search/ProfileAutocomplete';
import { Field } from '@/ui/controls/Field';
import { SettingsLayout } from '@/ui/controls/settings/SettingsLayout';
import { SettingsSectionTitle } from '@/ui/controls/settings/SettingsSectionTitle';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { RepCreateProfileForm } from './RepCreateProfileForm';
import { RepEditForm } from './RepEditForm';
import { NewRepRow, RepRow } from './RepRow';
import { useNewRep } from './useNewRep';
import { useTeamActions } from './useTeamActions';

interface OrgTeamSettingsProps {
  /** The organisation, as last loaded. */
  readonly session: LoggedInSession;
  /** Ends once the team is there anew. */
  readonly onRefresh: () => unknown;
}

/** The people who speak for an organisation. */
export function OrgTeamSettings({ session, onRefresh }: OrgTeamSettingsProps) {
  const { colors } = useTheme();
  const isStaff = isStaffAdmin(useLoggedInSession());
  const [openForm, setOpenForm] = useState<ProfileRep | 'new' | null>(null);
  const [inviteModal, invite] = useProfileInviteModal({ sender: session.profile });
  const { newName, onAddRep } = useNewRep({ session, onRefresh, onInvite: invite });
  const closeDialog = () => {
    setOpenForm(null);
    void onRefresh();
  };
  // A form that was opened meanwhile stays: somebody may be writing in it.
  const { isBusy, act } = useTeamActions({
    orgSlug: session.profile.slug,
    onDone: () => void onRefresh(),
  });

  const reps = sortReps(session.detail.reps ?? []);
  const hasOwner = reps.some(({ isOwner }) => isOwner);
  const getOwnerAction = ({ isOwner }: ProfileRep) => {
    if (!isStaff) return null;
    return isOwner ? 'removeOwner' : hasOwner ? null : 'setOwner';
  };

  return (
    <SettingsLayout>
      <View style={styles.column}>
        <SettingsSectionTitle>{t('team')}</SettingsSectionTitle>
        {isStaff ? (
          <Pressable accessibilityRole="button" onPress={() => setOpenForm('new')} style={styles.create}>
            <PlusThinIcon color={colors.fg} size={16} />
            <Text size={16} weight={500}>
              {t('createRepProfile')}
            </Text>
          </Pressable>
        ) : (
          <View style={styles.gap} />
        )}
        {reps.map((rep) => (
          <RepRow
            isBusy={isBusy}
            key={rep.id}
            onAct={(action) => void act(action, rep)}
            onEdit={() => setOpenForm(rep)}
            ownerAction={getOwnerAction(rep)}
            rep={rep}
          />
        ))}
        {newName === null ? null : <NewRepRow fullName={newName} />}
        <View style={styles.add}>
          <Field label={t('addNewTeamMember')}>
            <ProfileAutocomplete
              allowNewProfile
              excludeBlocked
              excludeOrgAccounts
              id="rep-autocomplete"
              isCreditSearch
              onChange={onAddRep}
            />
          </Field>
        </View>
        <KeyboardSpacer />
      </View>
      {openForm === 'new' ? (
        <RepCreateProfileForm onDone={closeDialog} slug={session.profile.slug} />
      ) : openForm ? (
        <RepEditForm onDone={closeDialog} rep={openForm} />
      ) : null}
      {inviteModal}
    </SettingsLayout>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 500, paddingHorizontal: 10 },
  create: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  gap: { height: 20 },
  add: { zIndex: 1, paddingTop: 20, paddingBottom: 320 }, // for the people found
});
