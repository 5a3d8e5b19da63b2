import { StyleSheet } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Link } from '@/ui/navigation/Link';

import { useOnPressLink } from './useOnPressLink';
import { WebsitePicture } from './WebsitePicture';

/** The member's own website, with the way to its settings. */
export function WebsiteLinkEmbed() {
  const { profile } = useLoggedInSession();
  return (
    <Link accessibilityLabel={t('previewSite')} href={`${config.appUrl}/website`} onPress={useOnPressLink()}>
      <InertView inert style={styles.card}>
        <WebsitePicture profile={profile} />
        <SimpleButton style="primary">{t('previewSite')}</SimpleButton>
      </InertView>
    </Link>
  );
}

const styles = StyleSheet.create({ card: { width: 280, marginBottom: 20 } });
