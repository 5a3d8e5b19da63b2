import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { renderInApp } from '../../../test/renderInApp';
import { ContinueButton } from './ContinueButton';
import { StartStepLayout } from './StartStepLayout';

const router = { isBackInApp: vi.fn(), back: vi.fn(), navigate: vi.fn() };
const backFallbackRoute = { routeName: 'start' } as const;

test.each([
  { hasHistory: true, props: {}, leads: 'back' },
  { hasHistory: true, props: { canGoBack: false, backFallbackRoute }, leads: null },
  { hasHistory: false, props: { backFallbackRoute }, leads: 'start' },
  { hasHistory: false, props: { canGoBack: true }, leads: 'nowhere' },
  { hasHistory: false, props: {}, leads: null },
])('with history $hasHistory and $props, the back button leads $leads', ({ hasHistory, props, leads }) => {
  vi.clearAllMocks();
  router.isBackInApp.mockReturnValue(hasHistory);
  renderInApp(<StartStepLayout {...props} />, { router });

  const button = screen.queryByLabelText('Back');
  expect(button !== null).toBe(leads !== null);
  if (button) fireEvent.click(button);
  expect(router.back).toHaveBeenCalledTimes(leads === 'back' ? 1 : 0);
  expect(router.navigate.mock.calls).toEqual(leads === 'start' ? [[backFallbackRoute]] : []);
});

test('another slide starts afresh', () => {
  function Counter() {
    const [count, setCount] = useState(0);
    return <button onClick={() => setCount(count + 1)}>{`pressed ${count}`}</button>;
  }
  const renderSlide = (slide: string) => (
    <StartStepLayout slide={slide}>
      <Counter />
    </StartStepLayout>
  );
  const { rerender } = renderInApp(renderSlide('initial'));
  fireEvent.click(screen.getByRole('button', { name: 'pressed 0' }));
  rerender(renderSlide('initial'));
  expect(screen.getByText('pressed 1')).toBeTruthy();
  rerender(renderSlide('confirm'));
  expect(screen.getByText('pressed 0')).toBeTruthy();
});

test.each([
  { skipStyle: 'outline', skipDisabled: true, skips: 0 },
  { skipStyle: 'underline', skipDisabled: true, skips: 0 },
  { skipStyle: 'underline', skipDisabled: false, skips: 1 },
] as const)('a busy step with $skipStyle skips $skips times', ({ skips, ...props }) => {
  const onPress = vi.fn();
  const onSkip = vi.fn();
  renderInApp(<ContinueButton {...props} loading onPress={onPress} onSkip={onSkip} />);
  fireEvent.click(screen.getByText('Continue'));
  fireEvent.click(screen.getByText('Later'));
  expect(onPress).not.toHaveBeenCalled();
  expect(onSkip).toHaveBeenCalledTimes(skips);
});
