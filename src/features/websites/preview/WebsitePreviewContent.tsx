import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import {
  findWebsite,
  updateBioLinksEnabled,
  updateWebsiteEnabled,
  updateWebsiteTemplateSettings,
} from '@/domain/websites/websiteApi';
import {
  getWebsiteTemplateSettings,
  type WebsiteTemplateSettings,
} from '@/domain/websites/websiteTemplateSettings';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useAction } from '@/ui/dialogs/useAction';
import { RightArrowIcon } from '@/ui/icons/RightArrowIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { StepLoading } from '@/ui/steps/StepLoading';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WebsiteTemplateCustomizer } from '../customizer/WebsiteTemplateCustomizer';

interface WebsitePreviewContentProps {
  readonly profile: Profile;
  readonly publicWorkCount: number;
  readonly refreshSession: () => unknown;
  readonly onClose: () => void;
}

export function WebsitePreviewContent(props: WebsitePreviewContentProps) {
  const { profile, publicWorkCount, refreshSession, onClose } = props;
  const { slug } = profile;
  const apiClient = useApiClient();
  const router = useRouter();
  const { colors } = useTheme();
  const { req, refresh } = useFetcher(findWebsite, { slug });
  const [isSaving, save] = useAction(t('somethingWentWrongMessage'));

  // How many works there are may have changed with the website.
  const followUp = useEffectEvent(() => void refreshSession());
  useEffect(() => {
    if (req.data) followUp();
  }, [req.data]);

  const publish = async ({ template, color1, gridSize, workSort }: WebsiteTemplateSettings) => {
    const changes = { template, color1, gridSize, workSort };
    const isOnline = await save(async () => {
      await updateWebsiteEnabled(apiClient, { slug, enabled: true });
      await updateBioLinksEnabled(apiClient, { slug, enabled: true });
      await updateWebsiteTemplateSettings(apiClient, { slug, changes });
    });
    // Who has gone elsewhere meanwhile stays there.
    if (isOnline && router.isFocused()) router.navigate(getSettingsRoute({ slug, section: 'website' }));
    void refresh(); // the screen stays beneath the settings
  };

  if (!req.data) return <StepLoading error={req.error} refresh={refresh} sendErrorReport />;
  const { settings } = req.data;
  return (
    <SlideIn amount={20} direction="up" duration={300} style={styles.fill}>
      {req.error ? (
        <View style={{ backgroundColor: colors.bg }}>
          <NiceError buttonLabel={t('retry')} error={req.error} onButtonPress={refresh} sendReport />
        </View>
      ) : null}
      <WebsiteTemplateCustomizer
        initialPage="home"
        initialTemplateSettings={getWebsiteTemplateSettings(settings)}
        onClose={onClose}
        onRefresh={() => void refresh()}
        onSave={(templateSettings) => void publish(templateSettings)}
        profile={profile}
        publicWorkCount={publicWorkCount}
        saveLabel={
          <View style={styles.label}>
            <Text color={colors.defaultButtonFg} size={16} weight={500}>
              {t('publish')}
            </Text>
            <RightArrowIcon color={colors.defaultButtonFg} size={18} />
          </View>
        }
        saveLoading={isSaving}
        websiteId={settings?.id ?? null}
      />
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
