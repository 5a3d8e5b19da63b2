import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import type { RouteParams } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { WebPage } from '@/platform/WebPage';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { openOutside } from '@/ui/navigation/openOutside';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

/** The survey itself runs in the browser. */
const SURVEY_START = '/photography-industry-survey/start';

/** One page of the web app, inside the app. The member cannot wander off from it. */
export function WebContentScreen() {
  const params = useRouteParams();
  const url = getWebContentUrl(params);

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav bg={darkColors.bg} />
        <TopNavSpacer />
        {url ? (
          <WebContent key={url} url={url} />
        ) : (
          <NiceError
            message={t('notFoundMessage', { path: String(params.subpath) })}
            title={t('notFoundTitle')}
          />
        )}
        <BottomNavSpacer inset={false} />
      </View>
    </ScreenTheme>
  );
}

function WebContent({ url }: { readonly url: string }) {
  const [isLoaded, setIsLoaded] = useState(false);

  function mayLoad(address: string) {
    const isPage = address.startsWith('http'); // not a mail address
    if (isPage && !address.includes(SURVEY_START)) return address === url;
    openOutside(address);
    return false;
  }

  return (
    <View style={styles.page}>
      <WebPage
        failureView={<NiceError title={t('somethingWentWrong')} />}
        mayLoad={mayLoad}
        onLoadEnd={() => setIsLoaded(true)}
        url={url}
      />
      {isLoaded ? null : (
        <View style={styles.cover}>
          <Spinner2 />
        </View>
      )}
    </View>
  );
}

/** The page's address, or null when a link tries to lead out of the pages meant for the app. */
export function getWebContentUrl({ subpath, ...query }: RouteParams): string | null {
  const start = `${config.appUrl}/web`;
  const address = `${start}${String(subpath ?? '')}`;
  if (!URL.canParse(address)) return null;

  const url = new URL(address);
  for (const [name, value] of Object.entries(query)) {
    if (value != null) url.searchParams.set(name, String(value));
  }
  const isInside = url.href.startsWith(start) && /^([/?#]|$)/.test(url.href.slice(start.length));
  return isInside ? url.href : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  page: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: darkColors.bg,
  },
});
