import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { FullScreenPreview } from '@/domain/websites/FullScreenPreview';
import { WebsitePreviewDesktopAndMobile } from '@/domain/websites/WebsitePreviewDesktopAndMobile';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { IconButton } from '@/ui/controls/IconButton';
import { MeasureView } from '@/ui/controls/MeasureView';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { useTheme } from '@/ui/theme/themes';

interface CustomizerPreviewProps {
  readonly profileSlug: string;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly page: 'home' | 'links';
  readonly animate: boolean;
  readonly noScroll?: boolean;
  readonly onMessage: (message: unknown) => void;
  readonly onRendered?: () => void;
}

/** The pages in small; where the screen is small too, a press shows them whole. */
export function CustomizerPreview(props: CustomizerPreviewProps) {
  const { profileSlug, templateSettings, page } = props;
  const { isDesktop, colors } = useTheme();
  const [isWhole, setIsWhole] = useState(false);
  const open = () => setIsWhole(true);

  return (
    <MeasureView style={styles.area}>
      {({ width: areaWidth }) => {
        const width = isDesktop ? Math.min(940, areaWidth - 100) : Math.min(600, areaWidth - 30);
        const preview = (
          <WebsitePreviewDesktopAndMobile
            {...props}
            allowInteraction={isDesktop === true}
            mobileOnly={page === 'links'}
            mobileThumbWidth={page === 'links' && !isDesktop ? 150 : undefined}
            showAddPhotos={isDesktop && templateSettings.workSort !== 'custom' ? true : undefined}
            showShadow
            usePostMessageNavigation
            width={width}
          />
        );
        if (isDesktop) return preview;
        return (
          <View>
            <Pressable accessible={false} onPress={open}>
              {preview}
            </Pressable>
            <IconButton
              bg={colors.bg}
              box={50}
              color={colors.fg}
              icon={SearchIcon}
              label={t('websitePreview')}
              onPress={open}
              size={22}
              style={styles.magnifier}
            />
            {isWhole ? (
              <FullScreenPreview
                onClose={() => setIsWhole(false)}
                page={page}
                profileSlug={profileSlug}
                templateSettings={templateSettings}
              />
            ) : null}
          </View>
        );
      }}
    </MeasureView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  magnifier: { position: 'absolute', bottom: 0, left: 0 },
});
