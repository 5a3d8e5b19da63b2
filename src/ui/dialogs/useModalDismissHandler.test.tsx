import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render } from '@testing-library/react';
import type { ContextType } from 'react';

import { useModalDismissHandler } from './useModalDismissHandler';

function Modal({ dismiss }: { readonly dismiss: () => void }) {
  useModalDismissHandler({ dismiss });
  return null;
}

function createScreen(isFocused: boolean) {
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
  return navigation as unknown as ContextType<typeof NavigationContext>;
}

test('the back button closes the last modal of the screen in front', () => {
  const closed: string[] = [];
  const modal = (name: string) => <Modal dismiss={() => closed.push(name)} key={name} />;
  const renderModals = (names: readonly string[]) => (
    <>
      <NavigationContext value={createScreen(true)}>{names.map(modal)}</NavigationContext>
      <NavigationContext value={createScreen(false)}>{modal('of another tab')}</NavigationContext>
    </>
  );
  const { rerender } = render(renderModals(['first', 'second']));
  fireEvent.keyDown(window, { key: 'Escape' });
  rerender(renderModals(['first']));
  fireEvent.keyDown(window, { key: 'Escape' });
  expect(closed).toEqual(['second', 'first']);
});
