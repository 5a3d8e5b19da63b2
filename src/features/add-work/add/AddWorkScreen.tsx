import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getChosenGenre } from '@/features/photos/feedRules';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { useRefocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';
import { AddPortfolioWorkNav } from './AddPortfolioWorkNav';
import { AddPortfolioWorkProvider } from './AddPortfolioWorkProvider';
import { AddWorkContent } from './AddWorkContent';
import { useAfterPost } from './useAfterPost';

/** New photos for the member's portfolio, or for that of a profile they represent. */
export function AddWorkScreen() {
  const { slug, source: givenSource, category } = useRouteParams();
  const forProfileSlug = readText(slug);
  const source = readText(givenSource) ?? 'unknown';
  const [flowKey, setFlowKey] = useState(0);
  useEditWorkProfileSlugRedirect({ forProfileSlug, enabled: true });
  useUnfinishedOnboardingCheck();
  useTrackPageView({
    title: t('addPortfolioWork'),
    contentGroup: 'upload',
    eventType: 'viewedAddWork',
    data: { source },
  });

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <AddPortfolioWorkProvider
          contextualContentCategorySlug={getChosenGenre(readText(category))} // a feed of all genres has none
          forProfileSlug={forProfileSlug}
          key={flowKey}
          onPostComplete={useAfterPost()}
          placeholder={<Waiting />}
          source={source}
        >
          <StartAnewOnReturn onReturn={() => setFlowKey(flowKey + 1)} />
          <AddPortfolioWorkNav />
          <WindowScrollView
            keyboardShouldPersistTaps="handled"
            scrollToFocusedInput
            showsVerticalScrollIndicator={false}
          >
            <AddWorkContent source={source} />
            <KeyboardSpacer />
          </WindowScrollView>
        </AddPortfolioWorkProvider>
      </View>
    </ScreenTheme>
  );
}

function Waiting() {
  return (
    <>
      <Nav />
      <View style={styles.waiting}>
        <Spinner2 timeout={500} />
      </View>
    </>
  );
}

/** After a post the member comes back to an empty set. Photos that are not posted yet are still there. */
function StartAnewOnReturn({ onReturn }: { readonly onReturn: () => void }) {
  const { hasUnsavedChanges } = useAddPortfolioWorkContext();
  useRefocused(() => {
    if (!hasUnsavedChanges) onReturn();
  });
  return null;
}

interface RedirectOptions {
  readonly forProfileSlug: string | null;
  readonly enabled: boolean;
}

/** A screen that doesn't say whose works it is about turns to those of the member's organisation, or their own. */
export function useEditWorkProfileSlugRedirect({ forProfileSlug, enabled }: RedirectOptions) {
  const { profile, detail } = useLoggedInSession();
  const router = useRouter();
  const { slug } = useRouteParams();
  const isMissing = enabled && !(forProfileSlug || readText(slug));
  const defaultSlug = getDefaultOrgForRep(detail)?.slug ?? profile.slug;
  const setSlug = useEffectEvent((missing: string) => router.replaceParams({ slug: missing }));

  useEffect(() => {
    if (isMissing) setSlug(defaultSlug);
  }, [isMissing, defaultSlug]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
