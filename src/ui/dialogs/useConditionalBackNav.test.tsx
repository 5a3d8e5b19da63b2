import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { useConditionalBackNav } from './useConditionalBackNav';

const Stack = createStackNavigator<{ list: undefined; step: { mayGoBack: boolean } }>();

function StepScreen({ route }: { readonly route: { readonly params: { readonly mayGoBack: boolean } } }) {
  useConditionalBackNav({ enabled: route.params.mayGoBack });
  return null;
}

const ListScreen = () => null;

test('a screen that blocks going back can still be replaced', () => {
  const container = createNavigationContainerRef<{ list: undefined; step: { mayGoBack: boolean } }>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen component={ListScreen} name="list" />
        <Stack.Screen component={StepScreen} name="step" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const getNames = () => container.getRootState()?.routes.map(({ name }) => name);

  act(() => container.navigate('step', { mayGoBack: false }));
  act(() => container.goBack());
  expect(getNames()).toEqual(['list', 'step']);

  act(() => container.setParams({ mayGoBack: true }));
  act(() => container.goBack());
  expect(getNames()).toEqual(['list']);

  act(() => container.navigate('step', { mayGoBack: false }));
  act(() => container.dispatch(StackActions.replace('list')));
  expect(getNames()).toEqual(['list', 'list']);
});
