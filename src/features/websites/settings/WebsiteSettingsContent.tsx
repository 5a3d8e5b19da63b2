import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { getWebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { CompleteProfileChecklist } from '@/features/onboarding/CompleteProfileChecklist';
import { shouldShowCompleteProfileChecklist } from '@/features/onboarding/profileChecklist';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SettingsSectionTitle } from '@/ui/controls/settings/SettingsSectionTitle';
import { SubjectContext, useSubjectLabels } from '@/ui/controls/subject';
import { BIO_LINK_ARTICLE_ID, WEBSITE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { WebsiteLegacyUpdateBanner } from '../WebsiteLegacyUpdateBanner';
import type { WebsiteSettingsRecord } from '../websiteSettings';
import { BusinessFeatures } from './BusinessFeatures';
import { useWebsiteActivation } from './useWebsiteActivation';
import { type WebsiteModal, WebsiteSettingsModal } from './WebsiteSettingsModal';
import { WebsiteWidget } from './WebsiteWidget';

/** In the order in which they stand. */
const pages = [
  { card: 'website', page: 'home', help: WEBSITE_ARTICLE_ID, title: 'website', share: 'shareWebsite' },
  { card: 'bioLink', page: 'links', help: BIO_LINK_ARTICLE_ID, title: 'linkInBio', share: 'shareBioLink' },
] as const;

interface WebsiteSettingsContentProps {
  readonly session: LoggedInSession;
  /** None before the first activation. */
  readonly settings: WebsiteSettingsRecord | null;
  /** Of the last reload. What the member has open over the section, and writes in, outlasts it. */
  readonly error: Error | null;
  readonly onRefresh: () => Promise<void>;
}

export function WebsiteSettingsContent(props: WebsiteSettingsContentProps) {
  const { session, settings, error, onRefresh } = props;
  const { profile } = session;
  const { slug } = profile;
  const router = useRouter();
  const params = useRouteParams();
  const { isDesktop } = useTheme();
  /** With each new one, the previews load the pages again. */
  const [previewKey, setPreviewKey] = useState(0);
  const openModal = (modal: WebsiteModal | null) => router.replaceParams({ ...params, modal });
  const { isOn, busyCard, activate, deactivate } = useWebsiteActivation({
    slug,
    settings,
    onRefresh,
    onCustomize: (card) => openModal(card === 'website' ? 'customizeWebsite' : 'customizeLinkInBio'),
  });

  const closeModal = () => {
    void onRefresh();
    setPreviewKey(Date.now());
    openModal(null);
  };
  const editLinks = () => {
    const { profileLevel } = profile;
    void trackEvent(session, { type: 'viewedWebsiteLinksCustomizer', data: { profileLevel } });
    openModal('links');
  };

  const shared = {
    profile,
    settings,
    templateSettings: getWebsiteTemplateSettings(settings),
    title: profile.fullName,
    websiteEnabled: isOn.website,
    bioLinkEnabled: isOn.bioLink,
    onEditLinks: editLinks,
    onManageDomain: () => openModal('domain'),
  };

  return (
    <View style={isDesktop ? styles.columns : styles.column}>
      <View style={styles.cards}>
        {settings?.template === 'legacy' ? (
          <DarkTheme>
            <WebsiteLegacyUpdateBanner onChooseTheme={() => void activate('website')} />
          </DarkTheme>
        ) : null}
        {error ? <NiceError buttonLabel={t('retry')} error={error} onButtonPress={onRefresh} /> : null}
        {(error ? [] : pages).map(({ card, page, help, title, share }) => (
          <SubjectContext key={card} value={t(title)}>
            <View style={styles.card}>
              <View style={styles.heading}>
                <SettingsSectionTitle helpArticleId={help}>{t(title)}</SettingsSectionTitle>
                {isOn[card] ? <DeactivateLink onPress={() => void deactivate(card)} /> : null}
              </View>
              <WebsiteWidget
                {...shared}
                // The page of links has one to the website, for as long as that is on.
                key={page === 'links' ? `${previewKey}/${isOn.website}` : previewKey}
                loading={busyCard === card}
                onCustomize={() => void activate(card)}
                onShare={() => openModal(share)}
                page={page}
              />
            </View>
          </SubjectContext>
        ))}
      </View>
      <View style={isDesktop ? styles.side : styles.below}>
        {shouldShowCompleteProfileChecklist(session, { checkSecurityLevel: false }) ? (
          <CompleteProfileChecklist onRefresh={onRefresh} session={session} showReviewInfo={false} />
        ) : null}
        {settings ? <BusinessFeatures refresh={onRefresh} session={session} settings={settings} /> : null}
      </View>
      <WebsiteSettingsModal
        modal={params.modal}
        onClose={closeModal}
        onRefresh={onRefresh}
        session={session}
        settings={settings}
      />
    </View>
  );
}

function DeactivateLink({ onPress }: { readonly onPress: () => void }) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  return (
    <Pressable
      accessibilityLabel={labelOf(t('deactivate'))}
      accessibilityRole="button"
      hitSlop={14}
      onPress={onPress}
    >
      <Text color={colors.mutedText} size={13} textDecoration="underline">
        {t('deactivate')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 40 },
  column: { gap: 40 },
  cards: { flexShrink: 1, flexGrow: 1, maxWidth: 600, gap: 40 },
  card: { gap: 14 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10, // in line with the titles of the other sections
  },
  side: { width: 320, gap: 30 },
  below: { gap: 30 },
});
