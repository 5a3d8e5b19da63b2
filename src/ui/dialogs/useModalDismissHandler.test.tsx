import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render } from '@testing-library/react';
import type { ContextType } from 'react';

import { useModalDismissHandler } from './useModalDismissHandler';

function Modal({ dismiss }: { readonly dismiss: () => void }) {
  useModalDismissHandler({ dismiss });
  return null;
}

function createScreen(isFocused: () => boolean) {
  const navigation = { isFocused, addListener: () => () => {} };
  return navigation as unknown as ContextType<typeof NavigationContext>;
}

test('the back button closes the last modal of the screen in front', () => {
  const closed: string[] = [];
  let isOnOther = true;
  const screen = createScreen(() => !isOnOther);
  const otherScreen = createScreen(() => isOnOther);
  const modal = (name: string) => <Modal dismiss={() => closed.push(name)} key={name} />;
  const renderModals = (names: readonly string[]) => (
    <>
      <NavigationContext value={screen}>{names.map(modal)}</NavigationContext>
      <NavigationContext value={otherScreen}>{modal('other')}</NavigationContext>
    </>
  );
  const { rerender } = render(renderModals(['first', 'second']));
  isOnOther = false; // in this very moment
  fireEvent.keyDown(window, { key: 'Escape' });
  rerender(renderModals(['first']));
  fireEvent.keyDown(window, { key: 'Escape' });
  expect(closed).toEqual(['second', 'first']);
});
