import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { JobProfileCardWork } from '@/features/jobs/card/JobProfileCardWork';
import { JobProfileCard } from '@/features/people/cards/JobProfileCard';
import { InertView } from '@/platform/InertView';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';

interface JobProfileCardWithWorkProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly showInstagramFollowerCount: boolean;
  readonly onChat?: () => void;
}

/** Who is on a side of a contract, and their works. */
export function JobProfileCardWithWork(props: JobProfileCardWithWorkProps) {
  const { profile, isOwner, showInstagramFollowerCount, onChat } = props;
  const { colors } = useTheme();
  const hasLeft = hasLeftPelgra(profile);
  const card = (
    <View style={styles.names}>
      <JobProfileCard
        headshotSize={40}
        infoSize={13}
        nameSize={15}
        profile={profile}
        showInstagramFollowerCount={showInstagramFollowerCount}
      />
    </View>
  );

  return (
    <View style={[styles.card, { borderColor: colors.divider }]}>
      <View style={styles.top}>
        {hasLeft ? (
          <View style={styles.profile}>{card}</View>
        ) : (
          <ProfileLink hitSlop={{ top: 2, bottom: 2 }} slug={profile.slug} style={styles.profile}>
            {card}
            {onChat ? null : (
              <InertView inert style={styles.button}>
                <SimpleButton height={30} style="outline" textSize={14} textWeight={600}>
                  {t('view')}
                </SimpleButton>
              </InertView>
            )}
          </ProfileLink>
        )}
        {onChat && !hasLeft ? (
          <View style={styles.button}>
            <SimpleButton
              accessibilityLabel={t('chat')}
              bg={colors.invertedBg}
              height={30}
              onPress={onChat}
              style="filled"
            >
              <IconLabel color={colors.invertedFg} icon={InboxIcon} iconSize={18} textSize={13}>
                {t('chat')}
              </IconLabel>
            </SimpleButton>
          </View>
        ) : null}
      </View>
      <JobProfileCardWork isOwner={isOwner} profile={profile} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, overflow: 'hidden' }, // a long word does not break everywhere
  button: { width: 80 },
});
