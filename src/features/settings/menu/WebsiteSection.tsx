import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { WebsiteLegacyUpdateButton } from '@/domain/websites/WebsiteLegacyUpdateButton';
import { WebsitePreviewTrigger } from '@/domain/websites/WebsitePreviewTrigger';
import { getSettingsRoute, getWebsiteAnalyticsRoute } from '@/navigation/routeHelpers';
import { MenuItem } from '@/ui/controls/settings/MenuItem';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { WEBSITE_AND_BIO_LINK_ARTICLE_ID } from '@/ui/help/helpArticles';
import { InsightsIcon } from '@/ui/icons/InsightsIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';

import { hasSettingsSection } from '../detail/settingsSections';
import { MenuHeading, MenuSection } from './MenuSection';
import { WebsiteLinks } from './WebsiteLinks';

/** The member's own website, or what it would be. */
export function WebsiteSection({ session }: { readonly session: LoggedInSession }) {
  const { profile, detail } = session;
  const { slug } = profile;

  return (
    <MenuSection>
      <MenuHeading helpArticleId={WEBSITE_AND_BIO_LINK_ARTICLE_ID}>{t('portfolioWebsiteTitle')}</MenuHeading>
      {detail.websiteEnabled || detail.bioLinksEnabled ? (
        <>
          {hasSettingsSection(profile, 'website') ? (
            <MenuItem
              icon={SettingsOutlineIcon}
              label={t('settings')}
              route={getSettingsRoute({ section: 'website', slug })}
            />
          ) : null}
          <MenuItem icon={InsightsIcon} label={t('analytics')} route={getWebsiteAnalyticsRoute({ slug })} />
          <WebsiteLegacyUpdateButton containerStyle={styles.news} slug={slug} />
          <WebsiteLinks active session={session} />
        </>
      ) : (
        <>
          <WebsiteLinks session={session} />
          <View style={styles.preview}>
            <WebsitePreviewTrigger session={session} source="menuWebsitePreview">
              {(open, isBusy) => (
                <SimpleButton
                  disabled={isBusy}
                  height={32}
                  loading={isBusy}
                  onPress={open}
                  style="outline"
                  textSize={13}
                >
                  {t('previewYourSite')}
                </SimpleButton>
              )}
            </WebsitePreviewTrigger>
          </View>
        </>
      )}
    </MenuSection>
  );
}

const styles = StyleSheet.create({
  news: { marginVertical: 6, marginLeft: 28 },
  preview: { alignSelf: 'center', width: '100%', maxWidth: 260, marginTop: 12, marginBottom: 5 },
});
