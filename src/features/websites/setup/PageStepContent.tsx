import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { sendOrRefresh } from '@/core/requests/refusals';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { updateBioLinksEnabled, updateWebsiteEnabled } from '@/domain/websites/websiteApi';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { useIsLater } from '@/ui/controls/useLater';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { NiceError } from '@/ui/loading/NiceError';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { revalidateWebsite } from '../revalidateWebsite';
import { useWebsiteSettings } from '../settings/useWebsiteSettings';
import { wasTaken } from '../wasTaken';
import { fetchOrCreateWebsiteSettings } from './fetchOrCreateWebsiteSettings';
import { WebsiteWidget } from './WebsiteWidget';

const PAGES = {
  home: {
    title: 'checkOutYourWebsite',
    description: 'checkOutYourWebsiteDescription',
    turnOff: 'turnOffWebsite',
    update: updateWebsiteEnabled,
  },
  links: {
    title: 'customizeYourLinks',
    description: 'customizeYourLinksDescription',
    turnOff: 'turnOffBioLink',
    update: updateBioLinksEnabled,
  },
} as const;

export interface PageStepProps {
  readonly profileSession: LoggedInSession;
  /** What the route says is open. */
  readonly modal: string | null;
  readonly setModal: (modal: string | null) => void;
  readonly canGoBack: boolean;
  readonly onContinue: () => void;
}

interface PageStepContentProps extends PageStepProps {
  readonly page: 'home' | 'links';
  /** Shows until the card slides in. */
  readonly intro: ReactNode;
  readonly introMs: number;
  readonly refreshSession?: () => Promise<void>;
}

/** A step that shows one of the member's public pages, and makes them if need be. */
export function PageStepContent(props: PageStepContentProps) {
  const { profileSession, modal, setModal, canGoBack, onContinue, page, intro, introMs, refreshSession } =
    props;
  const { slug } = profileSession.profile;
  const { title, description, turnOff, update } = PAGES[page];
  const apiClient = useApiClient();
  const { colors, isMobile } = useTheme();
  const isIntroOver = useIsLater(introMs);
  const { req, reload } = useWebsiteSettings({
    slug,
    fetchSettings: fetchOrCreateWebsiteSettings,
    async onLoad(loaded) {
      await refreshSession?.();
      if (loaded) revalidateWebsite(loaded, slug);
    },
  });
  const settings = req.data?.settings;
  const isOn = page === 'home' ? settings?.enabled : settings?.bioLinksEnabled;

  const switchTo = async (enabled: boolean) => {
    const send = () => update(apiClient, { slug, enabled });
    if (await wasTaken(sendOrRefresh(send, reload))) await reload();
  };
  const askToTurnOff = async () => {
    const options = { confirmLabel: t(turnOff), confirmColor: colors.destructiveFg };
    if (await showConfirmDialog(options)) await switchTo(false);
  };

  return (
    <StartStepLayout
      buttons={
        <>
          <ContinueButton onPress={onContinue} />
          <View style={styles.turnOff}>
            {isOn ? (
              <UnderlineButton onPress={() => void askToTurnOff()}>{t(turnOff)}</UnderlineButton>
            ) : null}
          </View>
        </>
      }
      canGoBack={canGoBack}
    >
      <View style={styles.content}>
        <StartStepHeading subtitle={t(description)} title={t(title)} />
        {req.error ? <NiceError error={req.error} /> : null}
        <View style={[styles.area, { height: isMobile ? 396 : 416 }]}>
          {isIntroOver ? null : <View style={styles.intro}>{intro}</View>}
          {settings ? (
            <SlideIn
              amount={30}
              direction="up"
              duration={500}
              paused={!isIntroOver}
              pointerEvents={isIntroOver ? 'auto' : 'none'}
              style={styles.card}
            >
              <WebsiteWidget
                modal={modal}
                onActivate={() => switchTo(true)}
                onRefresh={reload}
                page={page}
                profileSession={profileSession}
                setModal={setModal}
                settings={settings}
              />
            </SlideIn>
          ) : null}
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  area: { justifyContent: 'center' },
  intro: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: { flex: 1 },
  turnOff: { height: 52, justifyContent: 'center' },
});
