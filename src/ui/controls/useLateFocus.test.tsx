import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useRef } from 'react';
import { TextInput } from 'react-native';

import { wait } from '../../../test/drag';
import { useLateFocus } from './useLateFocus';

const Stack = createStackNavigator();

test.each([
  { who: 'stays', goesOn: false },
  { who: 'has gone on to another screen', goesOn: true },
])('the field of a new screen, for a member who $who', async ({ goesOn }) => {
  vi.useFakeTimers();
  const navigation = createNavigationContainerRef<{ chat: undefined; job: undefined }>();
  const onFocus = vi.fn();

  function ChatScreen() {
    const fieldRef = useRef<TextInput>(null);
    useLateFocus(fieldRef, true);
    return <TextInput onFocus={onFocus} ref={fieldRef} />;
  }

  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen component={ChatScreen} name="chat" />
        <Stack.Screen component={JobScreen} name="job" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await wait(100);
  if (goesOn) act(() => navigation.navigate('job'));
  await wait(500);
  expect(onFocus).toHaveBeenCalledTimes(goesOn ? 0 : 1);
});

function JobScreen() {
  return null;
}
