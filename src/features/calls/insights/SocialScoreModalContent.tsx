import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { ProfileSocial, ProfileSummary } from '@/domain/profile/profile';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GradientScoreBar } from './GradientScoreBar';
import { InsightStat } from './InsightStat';
import { calcSocialScore, getInstagramEngagementLevel } from './socialScore';

export interface SocialScoreModalContentProps {
  readonly social: ProfileSocial | null;
  readonly summary: ProfileSummary | null;
}

/** Where a publisher's social score comes from. */
export function SocialScoreModalContent({ social, summary }: SocialScoreModalContentProps) {
  const { colors } = useTheme();
  const followerCount = social?.instagramFollowerCount ?? 0;
  const rate = social?.instagramEngagementRate ?? 0;
  const likes = formatCount(Math.round(followerCount * rate));
  const level = followerCount && rate ? getInstagramEngagementLevel(followerCount, rate) : 'Low';
  const allFollowerCount = followerCount + (summary?.followerCount ?? 0);

  return (
    <View style={styles.content}>
      <View style={[styles.box, { borderColor: colors.divider }]}>
        {social ? (
          <>
            <View accessibilityLabel={`${t('socialScore')} ${calcSocialScore(social)}`} accessible>
              <GradientScoreBar score={calcSocialScore(social)} />
            </View>
            <InsightStat label={t('likesPerPost')} value={likes} />
          </>
        ) : null}
        {allFollowerCount > 0 ? (
          <InsightStat label={t('followers')} value={formatCount(allFollowerCount)} />
        ) : null}
      </View>
      {social ? (
        <NetworkRow icon={<InstagramIcon color={colors.fg} size={32} />}>
          <InsightStat label={t('followers')} value={formatCount(followerCount)} />
          <InsightStat label={t('likesPerPost')} value={likes} />
          <InsightStat label={t('engagement')} value={`${(100 * rate).toFixed(2)}% (${level})`} />
        </NetworkRow>
      ) : null}
      {summary ? (
        <NetworkRow icon={<PelgraBurst height={32} width={32} />}>
          <InsightStat label={t('followers')} value={formatCount(summary.followerCount)} />
          <InsightStat label={t('lovesLabel')} value={formatCount(summary.loveCount)} />
        </NetworkRow>
      ) : null}
      <View style={styles.about}>
        <Text accessibilityRole="header" size={16} weight={500}>
          {t('aboutSocialScore')}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.5} size={14}>
          {t('socialScoreDescription')}
        </Text>
      </View>
    </View>
  );
}

function NetworkRow({ icon, children }: { readonly icon: ReactNode; readonly children: ReactNode }) {
  return (
    <View style={styles.row}>
      {icon}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 30, paddingHorizontal: 30, paddingBottom: 60 },
  box: {
    minHeight: 70,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 10,
    marginBottom: 20,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  about: { gap: 20, paddingTop: 10 },
});
