import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { useAppInsets } from '@/platform/safeArea';
import { StepLoading } from '@/ui/steps/StepLoading';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { WebsitePreviewContent } from './WebsitePreviewContent';

/** A member's website before it is online. */
export function WebsitePreviewScreen() {
  const session = useLoggedInSession();
  const router = useRouter();
  const { top } = useAppInsets();
  const ownSlug = session.profile.slug;
  const slug = readText(useRouteParams().slug);
  const { account, error, refresh } = useProfileAccountFetcher(session, slug);
  useTrackPageView({
    title: t('websitePreview'),
    contentGroup: 'website',
    eventType: 'viewedWebsitePreview',
    data: { profileLevel: session.profile.profileLevel },
  });

  useEffect(() => {
    if (!slug) router.replaceParams({ slug: ownSlug });
  }, [slug, ownSlug, router]);

  const close = () => (router.isBackInApp() ? router.back() : navigateToPath('/'));
  return (
    <ScreenTheme navHidden type="dark">
      <View style={[styles.screen, { paddingTop: top }]}>
        {account ? (
          <WebsitePreviewContent
            onClose={close}
            profile={account.profile}
            publicWorkCount={account.detail.publicWorkCount ?? 0}
            refreshSession={refresh}
          />
        ) : (
          <StepLoading error={error} refresh={refresh} />
        )}
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.panel3 } });
