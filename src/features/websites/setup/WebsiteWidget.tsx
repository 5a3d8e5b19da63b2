import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';
import { WebsiteLinkButton } from '@/domain/websites/WebsiteLinkButton';
import { getWebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { WebsiteCardPreview } from '../settings/WebsiteCardPreview';
import { type WebsiteModal, WebsiteSettingsModal } from '../settings/WebsiteSettingsModal';
import type { WebsiteSettingsRecord } from '../websiteSettings';

interface WebsiteWidgetProps {
  readonly profileSession: LoggedInSession;
  readonly settings: WebsiteSettingsRecord;
  readonly page: 'home' | 'links';
  /** "template", "domain" or "editLinks" */
  readonly modal: string | null;
  readonly setModal: (modal: string | null) => void;
  readonly onActivate: () => Promise<void>;
  readonly onRefresh: () => Promise<void>;
}

/** One of the member's new pages, with the ways to change it. */
export function WebsiteWidget(props: WebsiteWidgetProps) {
  const { profileSession, settings, page, setModal, onActivate, onRefresh } = props;
  const { profile } = profileSession;
  const { slug } = profile;
  const session = useSession();
  const { invertedColors } = useTheme();
  const [isBusy, setIsBusy] = useState(false);
  /** With each new one, the preview loads the page again. */
  const [previewStamp, setPreviewStamp] = useState(0);
  const isHome = page === 'home';
  const isOn = isHome ? settings.enabled : settings.bioLinksEnabled;
  const url = (isHome ? getProfileWebsiteUrl : getBioLinkUrl)(slug, settings);

  const customize = () => setModal('template');
  const editLinks = () => {
    const { profileLevel } = profile;
    void trackEvent(session, { type: 'viewedWebsiteLinksCustomizer', data: { profileLevel } });
    setModal('editLinks');
  };
  const activate = async () => {
    setIsBusy(true);
    await onActivate();
    setIsBusy(false);
  };
  const close = () => {
    setModal(null);
    setPreviewStamp(Date.now());
    void onRefresh();
  };

  const openModal = (
    <WebsiteSettingsModal
      modal={getSettingsModal(props)}
      onClose={close}
      onRefresh={onRefresh}
      session={profileSession}
      settings={settings}
    />
  );

  const filled = { bg: invertedColors.bg, color: invertedColors.fg, height: 42, style: 'filled' } as const;
  return (
    <View style={styles.card}>
      <WebsiteCardPreview
        animate
        isOn={isOn}
        key={previewStamp}
        label={t(isHome ? 'customize' : 'editLinks')}
        onPress={isHome ? customize : editLinks}
        page={page}
        profileSlug={slug}
        templateSettings={getWebsiteTemplateSettings(settings)}
      />
      <WebsiteLinkButton
        align="center"
        borderWidth={0}
        enabled={isOn}
        forceRevalidate
        profileSlug={slug}
        showCopy={false}
        title={profile.fullName}
        type="website"
        websiteUrl={url}
      />
      {isOn ? (
        <EvenlySplitRow spacer={10}>
          {isHome || !settings.enabled ? (
            <SimpleButton {...filled} onPress={customize}>
              {t('customize')}
            </SimpleButton>
          ) : null}
          <SimpleButton
            height={42}
            onPress={isHome ? () => setModal('domain') : editLinks}
            style="outline"
            textWeight={isHome ? 500 : 700}
          >
            {t(isHome ? (settings.domainName ? 'editDomain' : 'getADotCom') : 'editLinks')}
          </SimpleButton>
        </EvenlySplitRow>
      ) : (
        <SimpleButton {...filled} disabled={isBusy} loading={isBusy} onPress={() => void activate()}>
          {t('activate')}
        </SimpleButton>
      )}
      {props.modal === 'editLinks' ? <LightTheme>{openModal}</LightTheme> : openModal}
    </View>
  );
}

/** The settings open the same sheets, under names of their own. */
function getSettingsModal({ modal, page }: WebsiteWidgetProps): WebsiteModal | null {
  if (modal === 'template') return page === 'home' ? 'customizeWebsite' : 'customizeLinkInBio';
  if (modal === 'editLinks') return 'links';
  return modal === 'domain' ? 'domain' : null;
}

const styles = StyleSheet.create({ card: { flex: 1, justifyContent: 'center', gap: 14 } });
