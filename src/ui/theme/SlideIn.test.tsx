import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { SlideIn } from './SlideIn';

beforeEach(() => void vi.useFakeTimers());

test('the content rises into place once it is no longer held back', () => {
  const slide = (paused: boolean) => (
    <SlideIn amount={20} delay={50} direction="up" paused={paused}>
      <Text>cover</Text>
    </SlideIn>
  );
  const view = render(slide(true));
  act(() => void vi.advanceTimersByTime(1000));
  expect(getLook()).toEqual(['0', 'translateY(20px)']);

  view.rerender(slide(false));
  act(() => void vi.advanceTimersByTime(49));
  expect(getLook()).toEqual(['0', 'translateY(20px)']);
  act(() => void vi.advanceTimersByTime(300));
  expect(getLook()).toEqual(['1', 'translateY(0px)']);
});

test('content that does not take part is there at once', () => {
  render(
    <SlideIn active={false}>
      <Text>cover</Text>
    </SlideIn>,
  );
  expect(getLook()).toEqual(['', '']);
});

function getLook() {
  const { opacity, transform } = screen.getByText('cover').parentElement!.style;
  return [opacity, transform];
}
