import { Pressable, StyleSheet, View } from 'react-native';

import { getSelectableProfiles } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { HeadshotSilhouette } from './headshot/HeadshotSilhouette';
import { JobHeadshot } from './headshot/JobHeadshot';

interface ProfileSelectorButtonsProps {
  readonly viewerSession: LoggedInSession;
  /** All that the member may act as, unless said otherwise. */
  readonly allProfiles?: readonly Profile[];
  /** Stands below the name of an organisation. */
  readonly orgPremiumText: string;
  /** Stands below a publisher that is put last. */
  readonly orgBasicText?: string;
  /** Stands below the member's own name. */
  readonly personalBasicText: string;
  /** Puts publishers after the other organisations. */
  readonly demotePremiumPublishers?: boolean;
  readonly selectedProfileId?: number;
  readonly onSelect: (profile: Profile) => void;
}

/** Asks as whom the member does something: as one of their organisations, or as themselves. */
export function ProfileSelectorButtons(props: ProfileSelectorButtonsProps) {
  const { viewerSession, demotePremiumPublishers = false, selectedProfileId, onSelect } = props;
  const profiles = props.allProfiles ?? getSelectableProfiles(viewerSession);
  const ownProfile = profiles.find(({ id }) => id === viewerSession.profile.id);
  const orgs = profiles.filter(({ profileType }) => profileType === 'organization');
  const isDemoted = (org: Profile) => demotePremiumPublishers && isPublisherProfile(org);

  return (
    <View style={styles.list}>
      {[...orgs.filter((org) => !isDemoted(org)), ...orgs.filter(isDemoted)].map((org) => (
        <DarkTheme key={org.id}>
          <ProfileChoice
            isSelected={org.id === selectedProfileId}
            onSelect={onSelect}
            profile={org}
            text={(isDemoted(org) && props.orgBasicText) || props.orgPremiumText}
          />
        </DarkTheme>
      ))}
      {ownProfile ? (
        <ProfileChoice
          isPersonal
          isSelected={ownProfile.id === selectedProfileId}
          onSelect={onSelect}
          profile={ownProfile}
          text={props.personalBasicText}
        />
      ) : null}
    </View>
  );
}

interface ProfileChoiceProps {
  readonly profile: Profile;
  readonly text: string;
  readonly isPersonal?: boolean;
  readonly isSelected: boolean;
  readonly onSelect: (profile: Profile) => void;
}

function ProfileChoice({ profile, text, isPersonal, isSelected, onSelect }: ProfileChoiceProps) {
  const { colors, invertedColors } = useTheme();
  const textColors = isSelected ? invertedColors : colors;
  const label = (
    <View style={styles.label}>
      <View style={styles.headshot}>
        {isPersonal ? (
          <HeadshotSilhouette accountType="creative" size={40} />
        ) : (
          <JobHeadshot profile={profile} size={40} />
        )}
      </View>
      <View style={styles.texts}>
        <Text color={textColors.fg} size={isPersonal ? 14 : 18} weight={isPersonal ? 500 : 600}>
          {profile.fullName}
        </Text>
        <Text color={textColors.semiMuted} size={12}>
          {text}
        </Text>
      </View>
    </View>
  );

  return (
    <Pressable
      accessibilityLabel={`${profile.fullName}, ${text}`}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onSelect(profile)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <BasicChoiceButton
        bg={isPersonal ? textColors.panel1 : undefined}
        label={label}
        selected={isSelected}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20 },
  label: { flexDirection: 'row', alignItems: 'center', marginLeft: -20 },
  headshot: { width: 50 },
  texts: { flex: 1, gap: 2, paddingTop: 10, paddingBottom: 12 },
  pressed: { opacity: 0.7 },
});
