import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { WebsitePreviewDesktopAndMobile } from '@/domain/websites/WebsitePreviewDesktopAndMobile';
import { getWebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Link } from '@/ui/navigation/Link';

import { useOnPressLink } from './useOnPressLink';

const WIDTH = 280;

/** The member's own website, with the way to its settings. */
export function WebsiteLinkEmbed() {
  const { profile } = useLoggedInSession();
  return (
    <Link accessibilityLabel={t('previewSite')} routeName="website" onPress={useOnPressLink()}>
      <InertView inert style={styles.card}>
        <View style={styles.picture}>
          <WebsitePreviewDesktopAndMobile
            allowInteraction={false}
            mobilePage="links"
            page="home"
            profileSlug={profile.slug}
            showShadow
            templateSettings={getWebsiteTemplateSettings(null)}
            width={WIDTH}
          />
        </View>
        <SimpleButton style="primary">{t('previewSite')}</SimpleButton>
      </InertView>
    </Link>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, marginBottom: 20 },
  picture: { height: 220 },
});
