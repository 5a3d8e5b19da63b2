import { StyleSheet } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSearchResult } from '@/features/people/search/ProfileSearchResult';
import { useProfileBlock } from '@/features/safety/block/useProfileBlock';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';

import { type BlockedProfile, fetchBlockedProfiles } from './blockedApi';
import { BlockedList } from './BlockedList';
import { UnblockButton } from './UnblockButton';

export function ManageBlockedProfiles({ session }: { readonly session: LoggedInSession }) {
  return (
    <BlockedList
      fetchPage={fetchBlockedProfiles}
      hint={t('blockedProfilesHint')}
      slug={session.profile.slug}
      title={t('manageBlockedProfiles')}
    >
      {(block: BlockedProfile, onUnblocked) => (
        <BlockedProfileResult
          blockedProfile={block}
          blockerProfile={session.profile}
          onUnblocked={onUnblocked}
        />
      )}
    </BlockedList>
  );
}

interface BlockedProfileResultProps {
  /** Whose settings these are. */
  readonly blockerProfile: Profile;
  readonly blockedProfile: BlockedProfile;
  readonly onUnblocked: () => void;
}

export function BlockedProfileResult(props: BlockedProfileResultProps) {
  const { blockerProfile, blockedProfile, onUnblocked } = props;
  const { colors } = useTheme();
  const { blockedProfile: profile } = blockedProfile;
  const setProfileBlocked = useProfileBlock();
  return (
    <>
      <ProfileLink slug={profile.slug} style={styles.profile}>
        <ProfileSearchResult colors={colors} profile={profile} />
      </ProfileLink>
      <UnblockButton
        doneText={t('profileUnblocked')}
        name={profile.fullName}
        onUnblocked={onUnblocked}
        subject={`Problem unblocking profile ${profile.slug}`}
        unblock={() =>
          setProfileBlocked({
            blockerSlug: blockerProfile.slug,
            profileSlug: profile.slug,
            isBlocked: false,
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ profile: { flex: 1, paddingVertical: 10 } });
