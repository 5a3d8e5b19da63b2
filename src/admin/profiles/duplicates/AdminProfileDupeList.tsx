import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileCardWithWork } from '@/features/network/people/ProfileCardWithWork';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DupeFacts } from './DupeFacts';
import { formatProfileDupeReason, getMergeParams, getShownObstacles } from './dupeRules';

interface AdminProfileDupeListProps {
  /** Whose duplicates these may be. */
  readonly profile: Profile;
  readonly dupes: readonly ProfileDupe[];
}

/** Other profiles that may be the same person's, with what speaks for it and against joining them. */
export function AdminProfileDupeList({ profile, dupes }: AdminProfileDupeListProps) {
  return (
    <View style={styles.list}>
      {dupes.map((dupe) => (
        <Dupe dupe={dupe} key={dupe.profile.id} profile={profile} />
      ))}
      <BottomNavSpacer />
    </View>
  );
}

interface DupeProps {
  readonly profile: Profile;
  readonly dupe: ProfileDupe;
}

function Dupe({ profile, dupe }: DupeProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.dupe, { backgroundColor: colors.panel1 }]}>
      <ProfileCardWithWork
        isModerator
        isOwner
        profile={dupe.profile}
        renderButtons={() => <MergeLink dupe={dupe} profile={profile} />}
        workDetailRouteName="profile-item-work-detail"
      />
      <View style={styles.facts}>
        <DupeFacts
          formatMatchReason={(reason) => formatProfileDupeReason(dupe.profile, reason)}
          obstacles={getShownObstacles(dupe)}
          report={dupe}
        />
      </View>
    </View>
  );
}

function MergeLink({ profile, dupe }: DupeProps) {
  const { isDesktop } = useTheme();
  const { slug, id, fullName } = dupe.profile;
  return (
    <View style={{ width: isDesktop ? 150 : 100, gap: 5 }}>
      <ButtonLink
        accessibilityLabel={`${t('merge')}: ${fullName}`}
        buttonStyle="primary"
        height={36}
        params={getMergeParams(profile, dupe)}
        routeName="merge-profiles"
        textSize={14}
      >
        {t('merge')}
      </ButtonLink>
      <Text center numberOfLines={2} size={11}>
        {isDesktop ? `${slug} / ${id}` : slug}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 12 },
  dupe: { paddingVertical: 12, borderRadius: 12, overflow: 'hidden' },
  facts: { gap: 12, paddingHorizontal: 15, paddingTop: 12 },
});
