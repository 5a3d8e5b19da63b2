import { StyleSheet } from 'react-native';

import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';
import { Link } from '@/ui/navigation/Link';

import { useOnPressLink } from './useOnPressLink';

export function DownloadAppLinkEmbed() {
  return <BannerLink aspectRatio={1 / 0.54} path="/app" picture="appDownloadMeta" title={t('downloadApp')} />;
}

export function IndustrySurveyEmbed() {
  return (
    <BannerLink
      aspectRatio={1 / 0.525}
      path="/photography-industry-survey"
      picture="industrySurvey2023"
      title={t('industrySurvey')}
    />
  );
}

interface BannerLinkProps {
  readonly title: string;
  readonly picture: ImageAssetName;
  /** Within the web app. */
  readonly path: string;
  readonly aspectRatio: number;
}

function BannerLink({ title, picture, path, aspectRatio }: BannerLinkProps) {
  return (
    <Link
      accessibilityLabel={title}
      href={config.appUrl + path}
      onPress={useOnPressLink()}
      style={[styles.banner, { aspectRatio }]}
    >
      <ImageAsset height="100%" name={picture} resizeMode="cover" width="100%" />
    </Link>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', minWidth: 310, maxWidth: 420, borderRadius: 8, overflow: 'hidden' },
});
