import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRefocused } from '@/navigation/focus';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { openAddress } from '@/platform/links';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppInsets } from '@/platform/safeArea';
import { WebPage } from '@/platform/WebPage';
import type { WebPageHandle } from '@/platform/WebPage.types';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { NiceError } from '@/ui/loading/NiceError';
import { fetchFileNaming } from '@/ui/media/fetchFileNaming';
import { useFileDownloader } from '@/ui/media/useFileDownloader';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { darkColors } from '@/ui/theme/palette';

import {
  canChangePage,
  decideOnAddress,
  getSiteStartUrl,
  isSamePage,
  shouldShowHeader,
} from './siteAddresses';

interface SiteBrowserProps {
  /** Of the web app, without a slash at its end. */
  readonly baseUrl: string;
  /** Path and query of the page to open. */
  readonly initialPath: string;
  /** Of the band that covers the page's own header; a screen's header lies over it. */
  readonly headerHeight?: number;
}

const DEFAULT_HEADER_HEIGHT = 50;

/** One page of the web app inside the app, with the member's login. Its links lead to where the app has their place. */
export function SiteBrowser({ baseUrl, initialPath, headerHeight }: SiteBrowserProps) {
  const pageRef = useRef<WebPageHandle>(null);
  const insets = useAppInsets();
  const download = useFileDownloader();
  const [isLoaded, setIsLoaded] = useState(false);
  const [isAtTop, setIsAtTop] = useState(true);
  const [hasOwnHeader, setHasOwnHeader] = useState(shouldShowHeader(initialPath));

  const [laterPage, setLaterPage] = useState<string | null>(null);
  const [leftPage, setLeftPage] = useState<string | null>(null);

  // From one of many submissions, back leads to the others, and only from there out of the screen. A page that came
  // back by itself, as after a login, holds nobody.
  useConditionalBackNav({
    enabled: !laterPage || laterPage === leftPage,
    onKept() {
      setLeftPage(laterPage);
      pageRef.current?.goBack();
    },
  });

  // Who comes back from a new call finds it in the list.
  const isOutdatedRef = useRef(false);
  useRefocused(() => {
    if (isOutdatedRef.current) pageRef.current?.reload();
    isOutdatedRef.current = false;
  });

  function notePage({ url, canGoBack }: { readonly url: string; readonly canGoBack: boolean }) {
    const first = new URL(`${baseUrl}${initialPath}`);
    const page = URL.canParse(url) ? new URL(url) : null;
    const isFirst = page !== null && isSamePage(url, first.href);
    // Unlike the pages of a login, which may lead back to where they came from, a list is a place to stay.
    if (page?.pathname === first.pathname) setLeftPage((left) => (left === url ? left : null));
    setLaterPage(canGoBack && !isFirst ? url : null);
  }

  function mayLoad(url: string): boolean {
    const decision = decideOnAddress(url, { baseUrl, initialPath });
    if (decision.type === 'openInApp') {
      isOutdatedRef.current = canChangePage(decision.path);
      navigateToPath(decision.path);
    }
    if (decision.type === 'openOutside') {
      openAddress(url).catch((error: Error) => console.log('Error opening', url, error.message));
    }
    if (decision.type === 'download') void fetchFileNaming(url).then((naming) => download(url, naming));
    return decision.type === 'load';
  }

  return (
    <View style={styles.area}>
      <ScrollView
        contentContainerStyle={styles.content}
        id="site-browser-scrollview"
        refreshControl={
          <RefreshControl
            colors={['transparent']}
            enabled={isAtTop} // else the page could not be scrolled back
            onRefresh={() => pageRef.current?.reload()}
            progressBackgroundColor="transparent"
            refreshing={false}
            tintColor="transparent"
          />
        }
        style={styles.area}
      >
        <View style={[styles.page, { top: hasOwnHeader ? insets.top : 0, opacity: isLoaded ? 1 : 0 }]}>
          <WebPage
            bg={darkColors.bg}
            failureView={<NiceError colors={darkColors} title={t('somethingWentWrong')} />}
            keepsStorage
            mayLoad={mayLoad}
            onAddress={(address) => setHasOwnHeader(shouldShowHeader(address))}
            onLoadEnd={() => setIsLoaded(true)}
            onScroll={(top) => setIsAtTop(top <= 0)}
            onPage={notePage}
            ref={pageRef}
            url={getSiteStartUrl({ baseUrl, initialPath })}
          />
        </View>
        {isLoaded ? null : (
          <View style={styles.spinner}>
            <Spinner2 />
          </View>
        )}
      </ScrollView>
      <View style={[styles.band, { height: headerHeight || DEFAULT_HEADER_HEIGHT }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: darkColors.bg },
  content: { flex: 1 },
  page: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: darkColors.bg },
});
