import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { AppContainer } from '@/app/AppContainer';
import { useScreenOptions } from '@/app/screens/screenStack';
import { useFonts } from '@/app/start/useStartUp';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { navigationRef } from '@/navigation/navigationRefs';
import { onBackPress } from '@/platform/backButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { FamilyList } from './FamilyList';
import { FamilyScreen } from './FamilyScreen';
import { type GalleryLook, LookProvider, readAddress } from './look';

/** Every control of the app in all its states, for whoever works on them. */
export function GalleryApp() {
  const isReady = useFonts();
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <AppContainer loading={!isReady}>{isReady ? <Screens /> : null}</AppContainer>
    </GestureHandlerRootView>
  );
}

const Stack = createStackNavigator();

function Screens() {
  const session = useSessionOrNull();
  const screenOptions = useScreenOptions();
  const [start] = useState(readAddress);
  const [look, setLook] = useState<GalleryLook>(start);
  useEffect(() => onBackPress(goBack), []);
  if (!session) return null;

  const { family } = start;
  const routes = [{ name: 'families' }, ...(family ? [{ name: 'family', params: { family } }] : [])];
  return (
    <LookProvider value={{ ...look, setLook }}>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        initialState={{ routes }}
        onUnhandledAction={({ payload }) => {
          // The app's screens are not here; this says where a link leads.
          showActionFeedback({ type: 'info', message: JSON.stringify(payload) });
        }}
        ref={navigationRef}
        theme={DarkTheme}
      >
        <Stack.Navigator screenOptions={screenOptions}>
          <Stack.Screen component={FamilyList} name="families" />
          <Stack.Screen component={FamilyScreen} name="family" />
        </Stack.Navigator>
      </NavigationContainer>
    </LookProvider>
  );
}

function goBack(): boolean {
  const navigation = navigationRef.current;
  if (!navigation?.canGoBack()) return false;
  navigation.goBack();
  return true;
}
