import { StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import { SocialScoreBarSmall } from '@/features/calls/insights/SocialScoreBarSmall';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';
import { PublisherStrip } from './PublisherStrip';
import type { SectionProps } from './SectionProps';
import { usePublisherSection } from './usePublisherSection';

/** Publishers that joined recently. */
export function GetPublishedNewSection({ refreshKey, paddingLeft }: SectionProps) {
  const viewAllRoute = useCallListRoute({ q: 'new' });
  const section = usePublisherSection({
    id: 'new-orgs',
    collection: 'get-published/new',
    path: '/v2/submission-categories/new-publishers',
    params: {
      daysAgo: 60,
      workDaysAgo: 1000,
      limit: 20,
      workLimit: 5,
      minWorkLoves: 0,
      exclusivityRequired: false,
    },
    refreshKey,
  });

  return (
    <View style={{ gap: 15 }}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        subtitle={t('newToPelgraDescription')}
        title={t('newToPelgra')}
        viewAllRoute={viewAllRoute}
      />
      <PublisherStrip
        cardWidth={170}
        gap={15}
        groupId="get-published-new-to-pelgra"
        height={195}
        paddingLeft={paddingLeft}
        renderInfo={({ profile }) => <JoinInfo profile={profile} />}
        section={section}
      >
        {({ profile, works }) => (
          <OrgCardSmall
            aspectRatio={1}
            heroTopOffset={0.2}
            logoHeight={35}
            logoWidth={110}
            org={profile}
            shadeOpacity={0.25}
            work={works[0]}
          />
        )}
      </PublisherStrip>
    </View>
  );
}

function JoinInfo({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const { joinDate, social, summary } = profile;
  const age = useAsTimePasses(() => (joinDate ? timeAgo({ date: joinDate, suffix: '' }) : null));
  return (
    <View style={styles.info}>
      <View style={styles.joined}>
        {age ? (
          <Text color={colors.muted} numberOfLines={1} size={11} weight={500}>
            {t('joinedAgo', { age })}
          </Text>
        ) : null}
      </View>
      {social ? <SocialScoreBarSmall social={social} summary={summary ?? null} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 2, paddingTop: 8 },
  joined: { flex: 1 },
});
