import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { WebPage } from '@/platform/WebPage';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { openOutside } from '@/ui/navigation/openOutside';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

interface BrowserModalContentProps {
  readonly title: string;
  readonly url: string;
}

/** One web page over the whole screen, with a way back. */
export function BrowserModalContent({ title, url }: BrowserModalContentProps) {
  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav title={title} />
        <TopNavSpacer />
        <WebPage
          bg={lightColors.bg}
          failureView={<NiceError title={t('somethingWentWrong')} />}
          mayLoad={mayLoad}
          url={url}
        />
      </View>
    </ScreenTheme>
  );
}

/** Mails, calls and text messages have apps of their own. */
function mayLoad(address: string): boolean {
  const isPage = address.startsWith('http');
  if (!isPage) openOutside(address);
  return isPage;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: lightColors.bg } });
