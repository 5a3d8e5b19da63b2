import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { navigationRef } from '@/navigation/router';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { ContentModal } from './ContentModal';

beforeEach(() => {
  vi.useFakeTimers();
});

const pressBack = async () => {
  fireEvent.keyDown(window, { key: 'Escape' });
  await wait(0);
  await wait(300);
};
const getInertTexts = (...texts: readonly string[]) =>
  texts.filter((text) => screen.getByText(text).closest('[inert]'));

test('Back closes the sheet on top, then the one below, and only the top one can be reached', async () => {
  const closed: string[] = [];
  renderInScreen(
    <>
      <Text>Screen</Text>
      <ContentModal onClose={() => closed.push('lower')}>
        <Text>Lower</Text>
      </ContentModal>
      <ContentModal onClose={() => closed.push('upper')}>
        <Text>Upper</Text>
      </ContentModal>
    </>,
  );
  expect(getInertTexts('Screen', 'Lower', 'Upper')).toEqual(['Screen', 'Lower']);

  await pressBack();
  expect(closed).toEqual(['upper']);
  expect(getInertTexts('Screen', 'Lower')).toEqual(['Screen']);

  await pressBack();
  expect(closed).toEqual(['upper', 'lower']);
  expect(getInertTexts('Screen')).toEqual([]);
});

test('the owner is asked once before the sheet closes, and may keep it open', async () => {
  const answers: ((mayClose: boolean) => void)[] = [];
  const onBeforeClose = vi.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  const onClose = vi.fn();
  renderInScreen(
    <ContentModal onBeforeClose={onBeforeClose} onClose={onClose}>
      <Text>Draft</Text>
    </ContentModal>,
  );

  const pressOutside = () => fireEvent.click(screen.getByLabelText('Close sheet'));
  pressOutside(); // the second half of a double tap on what opened the sheet
  await wait(400);
  expect(onBeforeClose).not.toHaveBeenCalled();

  pressOutside();
  await pressBack();
  expect(onBeforeClose).toHaveBeenCalledTimes(1);
  expect(getInertTexts('Draft')).toEqual(['Draft']);

  await act(async () => answers[0]?.(false));
  expect(getInertTexts('Draft')).toEqual([]);

  await pressBack();
  await act(async () => answers[1]?.(true));
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a question that fails does not hold the sheet', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const onClose = vi.fn();
  const error = new Error('no answer');
  renderInScreen(<ContentModal onBeforeClose={() => Promise.reject(error)} onClose={onClose} />);
  await pressBack();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith('Error calling onBeforeClose', error);
});

test('the content keeps the theme of the place where the sheet is declared', () => {
  const ThemeName = () => <Text>{useTheme().theme}</Text>;
  renderInScreen(
    <LightTheme>
      <ContentModal onClose={() => {}}>
        <ThemeName />
      </ContentModal>
    </LightTheme>,
  );
  expect(screen.getByText('light')).toBeTruthy();
});

test.each([
  { props: { closeOnNav: true }, closes: true },
  { props: {}, closes: false },
])('with $props another screen closes the sheet: $closes', ({ props, closes }) => {
  let frontKey = 'first';
  const listeners: (() => void)[] = [];
  navigationRef.current = {
    addListener: (_name: string, listener: () => void) => {
      listeners.push(listener);
      return () => {};
    },
    getParent: () => undefined,
    getRootState: () => ({ index: 0, routes: [{ key: frontKey, name: 'profile' }] }),
    isFocused: () => true,
  } as unknown as typeof navigationRef.current;

  const onClose = vi.fn();
  renderInScreen(
    <ContentModal onClose={onClose} {...(props as Partial<ComponentProps<typeof ContentModal>>)} />,
  );
  frontKey = 'second';
  act(() => listeners.forEach((listener) => listener()));
  navigationRef.current = null;
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});
