import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ProBoostIconDark } from '@/ui/icons/ProBoostIconDark';
import { GradientText } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WebsiteShareType } from './SharePreview';

interface ShareHeadingProps {
  readonly isLaunch: boolean;
  readonly shareType: WebsiteShareType;
}

export function ShareHeading({ isLaunch, shareType }: ShareHeadingProps) {
  const { colors } = useTheme();
  const shareTitle = shareType === 'bioLink' ? 'shareYourBioLink' : 'shareYourWebsite';
  return (
    <View style={styles.heading}>
      {isLaunch ? (
        <View accessibilityLabel={t('websiteLaunched')} accessible style={styles.launch}>
          <ProBoostIconDark color={colors.primaryGradMutedStart} size={20} />
          <GradientText
            gradientProps={{
              startColor: colors.primaryGradMutedStart,
              endColor: colors.primaryGradMutedEnd,
              startPoint: { x: 0, y: 0 },
              endPoint: { x: 1, y: 0 },
            }}
            gradientStyle={styles.gradient}
          >
            <Text caps weight={700}>
              {t('websiteLaunched')}
            </Text>
          </GradientText>
        </View>
      ) : null}
      <Text accessibilityRole="header" center size={22} weight={700}>
        {t(isLaunch ? 'growthTipAddLinkEverywhere' : shareTitle)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 10 },
  launch: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  gradient: { width: 180, height: 20 },
});
