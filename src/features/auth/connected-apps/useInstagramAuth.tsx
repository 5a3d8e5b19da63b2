import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { WebPage } from '@/platform/WebPage';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import {
  getInstagramLoginUrl,
  type InstagramAuthResult,
  type InstagramLogin,
  readInstagramStep,
} from './instagramLogin';

/** Lets the member sign in to Instagram. `modalContent` holds the window meanwhile. */
export function useInstagramAuth(redirectPath: string) {
  const [authReq, actions] = useRequestReducer<InstagramAuthResult>();
  const [login, setLogin] = useState<InstagramLogin | null>(null);

  function prompt() {
    actions.reset();
    actions.start();
    setLogin({ redirectUri: `${config.appUrl}${redirectPath}`, state: String(new Date()) });
  }

  function mayLoad(address: string): boolean {
    if (!login) return false;
    const step = readInstagramStep(address, login);
    if (step.type === 'success') actions.success(step.result);
    if (step.type === 'failure') actions.fail(new Error(step.message));
    if (step.type === 'success' || step.type === 'failure') setLogin(null);
    return step.type === 'load';
  }

  function close() {
    setLogin(null);
    actions.reset();
  }

  const modalContent = login ? <InstagramWindow login={login} mayLoad={mayLoad} onClose={close} /> : null;
  return { authReq, prompt, modalContent };
}

interface InstagramWindowProps {
  readonly login: InstagramLogin;
  readonly mayLoad: (address: string) => boolean;
  readonly onClose: () => void;
}

function InstagramWindow({ login, mayLoad, onClose }: InstagramWindowProps) {
  const { colors } = useTheme();
  const [isLoaded, setIsLoaded] = useState(false);

  return (
    <ContentModal
      handleScroll={false}
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" center size={16} weight={600}>
            {t('signInToInstagram')}
          </Text>
        </View>
      }
      onClose={onClose}
      topSnapPoint="85%"
    >
      <View style={styles.page}>
        <WebPage
          failureView={<NiceError title={t('somethingWentWrong')} />}
          mayLoad={mayLoad}
          onLoadEnd={() => setIsLoaded(true)}
          url={getInstagramLoginUrl(login)}
        />
        {isLoaded ? null : (
          <View style={[styles.cover, { backgroundColor: colors.bg }]}>
            <Spinner2 />
          </View>
        )}
      </View>
      <BottomNavSpacer />
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 40, justifyContent: 'center' },
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
