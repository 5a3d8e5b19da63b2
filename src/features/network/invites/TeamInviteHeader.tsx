import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { isWorkJustPosted } from './teamInviteRules';

interface TeamInviteHeaderProps {
  readonly works: readonly Work[];
  readonly unclaimedCount: number;
}

/** Says whom this is about. Photos of another day are shown, to remember the people by. */
export function TeamInviteHeader({ works, unclaimedCount }: TeamInviteHeaderProps) {
  const { colors } = useTheme();
  if (isWorkJustPosted(works)) {
    return (
      <Text center color={colors.slightlyMuted} lineHeight={1.4} size={16}>
        {t('thePeopleBelowArentOnPelgra')}
      </Text>
    );
  }

  const [firstWork] = works;
  return (
    <View style={styles.header}>
      <Text center color={colors.slightlyMuted} lineHeight={1.4} size={16}>
        {t('olderPhotosHaveUnclaimedCredits', { count: unclaimedCount })}
      </Text>
      {works.length >= 3 ? (
        <WorkFeedHorizontal
          align="left"
          showLove={false}
          showPublicationCredit={false}
          workHeight={150}
          works={works}
        />
      ) : firstWork ? (
        <View style={styles.card}>
          <HeroCard
            aspectRatio={firstWork.width / firstWork.height}
            shadeOpacity={0}
            size="verySmall"
            work={firstWork}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20 },
  card: { alignSelf: 'center', width: 110 },
});
