import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

import { ConnectionRequestBox } from './ConnectionRequestBox';

/** Who would like to connect with the member. */
export function ConnectionRequestsScreen() {
  const session = useSession();
  useTrackPageView({
    title: 'Invitations to Connect',
    contentGroup: 'account',
    eventType: 'viewedConnectionRequestsScreen',
  });
  if (!isLoggedIn(session)) return null;
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav />
        <ScrollView>
          <TopNavSpacer />
          <View style={styles.column}>
            <Requests session={session} />
          </View>
          <BottomNavSpacer />
        </ScrollView>
      </View>
    </ScreenTheme>
  );
}

function Requests({ session }: { readonly session: LoggedInSession }) {
  const [openedAt] = useState(() => Date.now());
  const [refreshCount, setRefreshCount] = useState(0);
  const [count, setCount] = useState<number | null>(null);
  if (count === 0) {
    return (
      <View style={styles.empty}>
        <Text center color={darkColors.mutedText}>
          {t('noInvitations')}
        </Text>
        <ButtonLink buttonStyle="primary" routeName="discover">
          {t('findPeopleToConnectWith')}
        </ButtonLink>
      </View>
    );
  }
  return (
    <>
      {count === null ? <Spinner2 timeout={500} /> : null}
      <View style={[styles.list, count === null && styles.hidden]}>
        <ConnectionRequestBox
          key={refreshCount}
          onLoaded={setCount}
          onRefresh={() => setRefreshCount((old) => old + 1)}
          profileSession={session}
          refreshKey={`${openedAt}-${refreshCount}`}
        />
        <ButtonLink buttonStyle="outline" routeName="discover">
          {t('done')}
        </ButtonLink>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  column: { alignSelf: 'center', width: '100%', maxWidth: 500, paddingHorizontal: 10, paddingTop: 10 },
  list: { gap: 20 },
  hidden: { display: 'none' },
  empty: { alignSelf: 'center', width: 340, maxWidth: '100%', gap: 40, paddingTop: 80 },
});
