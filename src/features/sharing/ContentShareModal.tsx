import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import { shouldShowProfileSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRoutePath } from '@/navigation/useRouteParams';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { LightTheme } from '@/ui/theme/themes';

import { ContentShareButtonList } from './ContentShareButtonList';
import { SendToList } from './SendToList';

interface ContentShareModalProps extends ContentShareInfo {
  /** `false` offers other apps only. */
  readonly showProfileSearch?: boolean;
  readonly disableHideNav?: boolean;
  readonly onClose: () => void;
}

/** Sends a link to people whom the member worked with, or to other apps. */
export function ContentShareModal(props: ContentShareModalProps) {
  return (
    <LightTheme>
      <ContentShareSheet {...props} />
    </LightTheme>
  );
}

function ContentShareSheet(props: ContentShareModalProps) {
  const { showProfileSearch, disableHideNav, onClose, ...info } = props;
  const hasSendToList = showProfileSearch !== false;
  const session = useSession();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [referringProfile, setReferringProfile] = useState(() => getViewerProfile(session));
  const title = t(hasSendToList ? 'sendTo' : 'share');

  const targets = (
    <ContentShareButtonList {...info} onComplete={onClose} referringProfile={referringProfile} scroll />
  );
  return (
    <ContentModal
      accessibilityLabel={title}
      disableHideNav={disableHideNav}
      handleScroll={false}
      header={
        <View style={styles.header}>
          {isLoggedIn(session) &&
          referringProfile &&
          shouldShowProfileSwitcher({ isOwner: true, viewerSession: session }) ? (
            <View style={styles.referrer}>
              <ProfileSwitcher
                managedReps={session.detail.managedReps}
                onPress={setReferringProfile}
                selectedProfile={referringProfile}
                sessionProfile={session.profile}
              />
            </View>
          ) : (
            <Text accessibilityRole="header" center size={14} weight={600}>
              {title}
            </Text>
          )}
          {hasSendToList ? targets : null}
        </View>
      }
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={[styles.body, !hasSendToList && styles.centered]}>
        {hasSendToList ? isLoggedIn(session) ? <SendToList content={info} /> : <LoginPrompt /> : targets}
      </View>
      <SheetFooter onDone={() => sheetRef.current?.dismiss()} />
    </ContentModal>
  );
}

function LoginPrompt() {
  const target = useRoutePath({ fallback: '' }) || null;
  return (
    <View style={styles.login}>
      <Text center size={16}>
        {t('logInToShareWithOtherMembers')}
      </Text>
      <View style={styles.loginButton}>
        <ButtonLink buttonStyle="primary" {...getStartRoute({ source: 'shareModal', target })}>
          {t('logIn')}
        </ButtonLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 15, paddingTop: 15, paddingBottom: 10 },
  referrer: { height: 50, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1 },
  centered: { justifyContent: 'center' },
  login: { alignItems: 'center', gap: 20, padding: 40 },
  loginButton: { width: 200 },
});
