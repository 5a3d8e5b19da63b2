import { StyleSheet, View } from 'react-native';

import { Link } from '@/app/Link';
import { config } from '@/core/config';
import { t } from '@/core/translations';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { AccentGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useOnPressLink } from './useOnPressLink';

export function DownloadAppLinkEmbed() {
  return <BannerLink aspectRatio={1 / 0.54} path="/app" title={t('downloadApp')} />;
}

export function IndustrySurveyEmbed() {
  return (
    <BannerLink aspectRatio={1 / 0.525} path="/photography-industry-survey" title={t('industrySurvey')} />
  );
}

interface BannerLinkProps {
  readonly title: string;
  /** Within the web app. */
  readonly path: string;
  readonly aspectRatio: number;
}

function BannerLink({ title, path, aspectRatio }: BannerLinkProps) {
  const { colors } = useTheme();
  return (
    <Link
      accessibilityLabel={title}
      href={config.appUrl + path}
      onPress={useOnPressLink()}
      style={[styles.banner, { aspectRatio }]}
    >
      <AccentGradient style={styles.fill} type="dramatic">
        <View style={styles.content}>
          <PelgraBurst color={colors.fg} height={56} width={56} />
          <Text center color={colors.fg} size={20} weight={600}>
            {title}
          </Text>
        </View>
      </AccentGradient>
    </Link>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', minWidth: 310, maxWidth: 420, borderRadius: 8, overflow: 'hidden' },
  fill: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 20 },
});
