import { Pressable, StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail, ProfileSummary } from '@/domain/profile/profile';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useRouter } from '@/navigation/router';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileStatList, type ProfileStatListName } from './ProfileStatList';

const PADDING = 30;
/** The counts stand side by side in little room. */
const MAX_FONT_SIZE_MULTIPLIER = 1.2;

interface ProfileStatBarProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly summary: ProfileSummary | null | undefined;
  readonly detail: ProfileDetail | null | undefined;
  readonly statSize?: number;
  readonly statLabelSize?: number;
  readonly paddingHorizontal?: number;
  readonly paddingVertical?: number;
}

/** What a profile can count on: each number opens the people behind it. A page has one bar, as the lists are its own. */
export function ProfileStatBar(props: ProfileStatBarProps) {
  const { profile, isOwner, summary, detail, statSize = 18 } = props;
  const { paddingHorizontal = PADDING, paddingVertical = PADDING } = props;
  const statLabelSize = props.statLabelSize ?? 0.6 * statSize;
  const { replaceParams } = useRouter();
  const redirect = useRedirectIfLoggedOut();
  if (profile.blockStatus) return <View style={styles.blocked} />;

  const open = (list: ProfileStatListName) => {
    if (redirect({ source: 'profileStatBar', target: `/${profile.slug}` })) return;
    replaceParams({ modal: list });
  };

  return (
    <>
      <View style={[styles.bar, { paddingVertical }]}>
        <View style={[styles.row, { paddingHorizontal }]}>
          {summary && detail
            ? getStats(profile, summary).map(({ list, count, label }) => (
                <ProfileStat
                  count={count}
                  key={list}
                  label={label}
                  labelSize={statLabelSize}
                  onPress={() => open(list)}
                  size={statSize}
                />
              ))
            : null}
        </View>
      </View>
      <ProfileStatList isOwner={isOwner} profile={profile} summary={summary} />
    </>
  );
}

interface Stat {
  readonly list: ProfileStatListName;
  readonly count: number;
  readonly label: string;
}

function getStats(profile: Profile, summary: ProfileSummary): readonly Stat[] {
  const { connectionCount, followerCount, loveCount, collabCount } = summary;
  if (canProfileFollow(profile) && profile.securityLevel !== UnclaimedLevel) {
    const label = t(connectionCount === 1 ? 'connection' : 'connections');
    return [{ list: 'connections', count: connectionCount, label }];
  }
  return [
    { list: 'followers', count: followerCount, label: t('followers') },
    { list: 'lovers', count: loveCount, label: t('lovesLabel') },
    { list: 'collabs', count: collabCount, label: t('collabs') },
  ];
}

interface ProfileStatProps {
  readonly count: number;
  readonly label: string;
  readonly size: number;
  readonly labelSize: number;
  readonly onPress: () => void;
}

function ProfileStat({ count, label, size, labelSize, onPress }: ProfileStatProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={`${formatCount(count)} ${label}`}
      accessibilityRole="button"
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={({ pressed }) => [styles.stat, pressed && styles.pressed]}
    >
      <Text
        center
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        numberOfLines={1}
        size={size}
        weight={500}
      >
        {formatCount(count)}
      </Text>
      <Text
        center
        color={colors.mutedText}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        numberOfLines={1}
        size={labelSize}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  blocked: { height: 40 },
  bar: { width: '100%', maxWidth: 300, alignSelf: 'center' },
  row: { minHeight: 35, flexDirection: 'row' },
  stat: { flexGrow: 1, flexBasis: 0, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
