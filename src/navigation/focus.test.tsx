import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { useFocusEffect, useIsFocused, useRefocused } from './focus';

const Stack = createStackNavigator();

test('a screen knows when it is in front and when the member comes back to it', () => {
  const navigation = createNavigationContainerRef<{ list: undefined; detail: undefined }>();
  const onFocus = vi.fn();
  const onReturn = vi.fn();

  function ListScreen() {
    useFocusEffect(onFocus);
    useRefocused(() => onReturn());
    return <Text>{useIsFocused() ? 'in front' : 'behind'}</Text>;
  }

  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen component={ListScreen} name="list" />
        <Stack.Screen component={EmptyScreen} name="detail" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('in front')).toBeDefined();
  expect([onFocus.mock.calls.length, onReturn.mock.calls.length]).toEqual([1, 0]);

  act(() => navigation.navigate('detail'));
  expect(screen.getByText('behind')).toBeDefined();

  act(() => navigation.goBack());
  expect(screen.getByText('in front')).toBeDefined();
  expect([onFocus.mock.calls.length, onReturn.mock.calls.length]).toEqual([2, 1]);
});

test('outside a navigator everything counts as in front', () => {
  const onFocus = vi.fn();
  function Panel() {
    useFocusEffect(onFocus);
    useRefocused(onFocus);
    return <Text>{String(useIsFocused())}</Text>;
  }
  render(<Panel />);
  expect(screen.getByText('true')).toBeDefined();
  expect(onFocus).toHaveBeenCalledTimes(1);
});

function EmptyScreen() {
  return null;
}
