import { act, fireEvent, render, screen } from '@testing-library/react';

import { LightTheme } from '@/ui/theme/themes';

import { getTextColorStyle, SimpleButton } from './SimpleButton';
import { Spinner2 } from './Spinner2';

test('a busy button still takes presses, a disabled one takes none', () => {
  const onPress = vi.fn();
  const onClick = vi.fn();
  const view = render(
    <SimpleButton loading onClick={onClick} onPress={onPress}>
      Save
    </SimpleButton>,
  );
  expect(screen.getByRole('progressbar')).toBeDefined();
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  view.rerender(
    <SimpleButton disabled onPress={onPress}>
      Save
    </SimpleButton>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect([onPress.mock.calls.length, onClick.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  { height: undefined, borderRadius: undefined, gives: ['48px', '24px'] },
  { height: 36, borderRadius: undefined, gives: ['36px', '18px'] },
  { height: undefined, borderRadius: 10, gives: ['48px', '10px'] },
])('height $height and radius $borderRadius give $gives', ({ gives, ...size }) => {
  render(<SimpleButton {...size}>Save</SimpleButton>);
  const style = getComputedStyle(screen.getByRole('button'));
  expect([style.minHeight, style.borderTopLeftRadius || style.borderRadius]).toEqual(gives);
});

test('a disabled gradient button is plain, whatever its colours', () => {
  render(
    <LightTheme>
      <SimpleButton bg="#ff0000" color="#00ff00" disabled gradientStartColor="#0000ff" style="primary">
        Apply
      </SimpleButton>
    </LightTheme>,
  );
  expect(getComputedStyle(screen.getByRole('button')).backgroundColor).toBe('rgba(76, 83, 102, 1.00)');
  expect(getComputedStyle(screen.getByText('Apply')).color).toBe('rgba(200, 204, 214, 1.00)');
});

test('an outlined label takes its colour from the theme until it is given one', () => {
  expect(getTextColorStyle('light', 'outline', false)).toEqual({ color: '#000000' });
  expect(getTextColorStyle('dark', 'outline', false, '#123456')).toEqual({ color: '#123456' });
  expect(getTextColorStyle('dark', 'outline', true, '#123456')).toEqual({ color: '#697286' });
});

test('a spinner waits, so that a quick load shows none', () => {
  vi.useFakeTimers();
  const getOpacity = () => getComputedStyle(screen.getByRole('progressbar').parentElement!).opacity;
  const view = render(<Spinner2 timeout={500} />);
  act(() => void vi.advanceTimersByTime(499));
  expect(getOpacity()).toBe('0');
  act(() => void vi.advanceTimersByTime(1100));
  expect(getOpacity()).toBe('1');

  view.rerender(<Spinner2 timeout={700} />);
  expect(getOpacity()).toBe('0');
  view.rerender(<Spinner2 />);
  expect(getOpacity()).toBe('1');
});
