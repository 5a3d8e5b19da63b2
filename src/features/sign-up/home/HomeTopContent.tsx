import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { APPROX_MEMBER_COUNT } from '@/domain/profile/memberCounts';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import type { PicturedProfile } from '@/features/people/headshot/Headshot';
import { BottomNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { getStartRoute } from '@/navigation/routeHelpers';
import { PelgraLogo } from '@/ui/icons/PelgraLogo';
import { NonFatalErrorBoundary } from '@/ui/loading/NonFatalErrorBoundary';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { HomeBackground } from './HomeBackground';

const SOURCE = 'nativeHomeMainCta';

interface HomeTopContentProps {
  readonly headshotProfiles: readonly PicturedProfile[];
}

/** Who is here, and the two ways in. */
export function HomeTopContent({ headshotProfiles }: HomeTopContentProps) {
  const { colors, isMobile } = useTheme();
  const { insets } = useNavDimensions();

  return (
    <>
      <NonFatalErrorBoundary renderFallback={() => null}>
        <HomeBackground />
      </NonFatalErrorBoundary>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: insets.top + 10 }]}
        showsVerticalScrollIndicator={false}
      >
        <PelgraLogo burstColor={colors.fg} color={colors.fg} height={35} showBurst width={300} />
        <View style={styles.community}>
          <View style={{ maxWidth: isMobile ? 360 : 600 }}>
            <Text
              accessibilityRole="header"
              center
              color={colors.fg}
              lineHeight={1.3}
              maxFontSizeMultiplier={1.2} // both ways in stay in sight
              size={isMobile ? 26 : 42}
              weight={600}
            >
              {t('homeTitle')}
            </Text>
          </View>
          <View style={styles.members}>
            <OverlappingHeadshots fadeAfterFirst={false} offset={20} profiles={headshotProfiles} size={30} />
            <Text color={colors.slightlyMuted} size={14}>
              {`${APPROX_MEMBER_COUNT.toLocaleString()} industry pros`}
            </Text>
          </View>
        </View>
        <View style={styles.buttons}>
          <ButtonLink buttonStyle="primary" {...getStartRoute({ source: SOURCE, intent: 'signup' })}>
            {t('joinTheCommunity')}
          </ButtonLink>
          <ButtonLink buttonStyle="outline" {...getStartRoute({ source: SOURCE, intent: 'login' })}>
            {t('logIn')}
          </ButtonLink>
        </View>
        <BottomNavSpacer />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 20 },
  community: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 30, paddingVertical: 50 },
  members: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
  },
  buttons: { width: '100%', maxWidth: 400, gap: 8, paddingBottom: 40 },
});
