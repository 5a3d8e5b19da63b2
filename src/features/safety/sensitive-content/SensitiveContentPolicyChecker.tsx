import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { whenFirstScreenShown } from '@/core/start/firstScreen';
import { getValue, setValue } from '@/core/storage/storage';
import { t } from '@/core/texts/translations';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import { fetchFollowedContentCategories } from '@/domain/works/contentCategoryApi';
import { fetchWorksForProfile } from '@/domain/works/profileWorkApi';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/domain/works/profileWorkCollection';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const STORAGE_KEY = 'pelgra__sensitiveContentPolicyLastChecked';
const TITLE = 'Important Note About Sensitive Content';

/** Tells members whom it concerns that this app hides sensitive content, once on each device. */
export function SensitiveContentPolicyChecker() {
  return isSensitiveContentProhibitedPlatform() ? <SensitiveContentPolicyContent /> : null;
}

/** What the member has to do with sensitive content. */
interface Concern {
  readonly hasSensitiveWorks: boolean;
  readonly followsSensitiveGenres: boolean;
}

export function SensitiveContentPolicyContent() {
  const apiClient = useApiClient();
  const session = useSessionOrNull();
  const slug = getViewerProfile(session)?.slug ?? null;
  const [concern, setConcern] = useState<Concern | null>(null);

  useEffect(() => {
    if (!slug) return undefined;
    let isCurrent = true;
    const check = async () => {
      if (typeof (await getValue(STORAGE_KEY)) === 'number') return;
      await whenFirstScreenShown();
      const found = await fetchConcern(apiClient, slug);
      if (!isCurrent || !(found.hasSensitiveWorks || found.followsSensitiveGenres)) return;
      await setValue(STORAGE_KEY, Date.now());
      setConcern(found);
    };
    check().catch(() => {}); // the next screen that asks tries again
    return () => {
      isCurrent = false;
    };
  }, [apiClient, slug]);

  return concern ? <PolicyNotice concern={concern} onClose={() => setConcern(null)} /> : null;
}

async function fetchConcern(apiClient: ApiClient, slug: string): Promise<Concern> {
  const [{ works }, genres] = await Promise.all([
    fetchWorksForProfile({
      apiClient,
      slug,
      type: DEFAULT_PROFILE_WORKS_TYPE,
      experimentalFeed: true,
      excludeSensitiveContent: false,
      offset: 0,
      limit: 50,
    }),
    fetchFollowedContentCategories(apiClient, { forProfileSlug: slug }),
  ]);
  return {
    hasSensitiveWorks: works.some((work) => work.hasSensitiveContent),
    followsSensitiveGenres: genres.some(({ contentCategory }) =>
      isSensitiveContentGenre(contentCategory.slug),
    ),
  };
}

function PolicyNotice({ concern, onClose }: { readonly concern: Concern; readonly onClose: () => void }) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const { colors } = useTheme();
  const { insets } = useNavDimensions();
  const { hasSensitiveWorks } = concern;

  return (
    <ContentModal
      accessibilityLabel={TITLE}
      footer={
        <View style={[styles.footer, { paddingBottom: 20 + insets.bottom }]}>
          <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      }
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="80%"
    >
      <View style={styles.body}>
        <Text accessibilityRole="header" color={colors.fg} lineHeight={1.3} size={24} weight={600}>
          {TITLE}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.4} size={16}>
          {[
            hasSensitiveWorks
              ? 'It looks like you added photos that contain nudity or other sensitive content.'
              : 'It looks like you follow genres that may occasionally contain nudity or other sensitive content.',
            'According to Google Play policies, Pelgra is not allowed to show sensitive content in the Android app. ' +
              'We apologize for the inconvenience.',
            `We do NOT remove work from ${hasSensitiveWorks ? 'your profile' : "anyone's profile"}, ` +
              'but we do hide it from Android app users.',
          ].join('\n\n')}
        </Text>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  body: { padding: 30, gap: 20 },
  footer: { paddingTop: 5, paddingHorizontal: 20 },
});
