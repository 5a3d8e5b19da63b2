import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/features/profile/profile';
import { useRouter } from '@/navigation/router';
import { RightArrowIcon } from '@/ui/icons/RightArrowIcon';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WebsiteTemplateCustomizer } from '../customizer/WebsiteTemplateCustomizer';
import { publishWebsite } from '../publishWebsite';
import { fetchWebsiteSettings } from '../websiteApi';
import { getWebsiteTemplateSettings, type WebsiteTemplateSettings } from '../websiteTemplateSettings';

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
  const { req, refresh } = useFetcher(fetchWebsite, { slug });
  const [isSaving, setIsSaving] = useState(false);

  // How many works there are may have changed with the website.
  const followUp = useEffectEvent(() => void refreshSession());
  useEffect(() => {
    if (req.data) followUp();
  }, [req.data]);

  const publish = async (templateSettings: WebsiteTemplateSettings) => {
    setIsSaving(true);
    await publishWebsite(apiClient, router, { slug, templateSettings });
    setIsSaving(false);
    void refresh(); // the screen stays beneath the settings
  };

  return (
    <LoadingContent
      req={{ data: req.data, error: req.data ? null : req.error, refresh }}
      sendErrorReport
      style={[
        styles.fill,
        !req.data && styles.center,
        !req.data && req.error && { backgroundColor: colors.bg },
      ]}
    >
      {({ settings }) => (
        <SlideIn amount={20} direction="up" duration={300} style={styles.fill}>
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
      )}
    </LoadingContent>
  );
}

/** There may be no website yet, which is an answer too. */
async function fetchWebsite(apiClient: ApiClient, { slug }: { readonly slug: string }) {
  return { settings: await fetchWebsiteSettings(apiClient, { slug }) };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
