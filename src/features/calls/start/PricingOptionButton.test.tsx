import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';

import * as dialogs from '@/ui/dialogs/alertDialogs';
import { DarkTheme } from '@/ui/theme/themes';

import { createPricingOption } from '../../../../test/submissions';
import { PricingOptionButton } from './PricingOptionButton';

type Props = Partial<ComponentProps<typeof PricingOptionButton>>;

function show(option: Parameters<typeof createPricingOption>[0], props: Props = {}) {
  const alert = vi.spyOn(dialogs, 'showAlertDialog').mockReset().mockResolvedValue(null);
  const onStart = vi.fn();
  render(
    <DarkTheme>
      <PricingOptionButton onStart={onStart} option={createPricingOption(option)} {...props} />
    </DarkTheme>,
  );
  const chosen = () => onStart.mock.calls.map(([, isProOption]) => isProOption as boolean);
  return {
    alert,
    chosen,
    buttons: () => screen.getAllByRole('button').map((one) => one.getAttribute('aria-label')),
  };
}

test.each([
  { option: { price: '0.00' }, button: 'Start: Option 1, Free', chosen: [false, false] },
  { option: { price: '10.00', proPrice: '0.00' }, button: 'Start: Option 1, Free', chosen: [true, true] },
  {
    option: { price: '0.00', minProfileLevel: 'pro' as const },
    button: 'Start: Option 1, Free',
    chosen: [true, true],
  },
  { option: { price: '12.50' }, button: 'Start: Option 1, $12.50', chosen: [] },
  { option: { price: 25, proPrice: 19.99 }, button: 'Start: Option 1, $19.99', chosen: [] },
  { option: { price: '12.00', proPrice: undefined }, button: 'Start: Option 1, $12', chosen: [] },
])('$option is chosen alike by its button and its card: $chosen', ({ option, button, chosen }) => {
  const card = show(option);
  expect(card.buttons()).toEqual([button]);
  fireEvent.click(screen.getByRole('button'));
  fireEvent.click(screen.getByText('Option 1'));
  expect(card.chosen()).toEqual(chosen);
  // What can't be paid for here is said, not started.
  expect(card.alert).toHaveBeenCalledTimes(chosen.length === 0 ? 2 : 0);
});

test('who manages the call sees every price, and changes options that cost something', () => {
  const edit = vi.fn();
  const card = show(
    { price: '25.00', proPrice: '19.99' },
    { isEditorView: true, disableCheckForPaymentSupport: true, onPressEdit: edit, onPressDelete: vi.fn() },
  );
  expect(card.buttons()).toEqual([
    'Start: Option 1, $19.99',
    'Start: Option 1, $25',
    'Edit: Option 1',
    'Remove: Option 1',
  ]);
  fireEvent.click(screen.getByRole('button', { name: 'Start: Option 1, $25' }));
  fireEvent.click(screen.getByRole('button', { name: 'Edit: Option 1' }));
  expect([card.chosen(), edit.mock.calls.length]).toEqual([[false], 1]);
});

test.each([
  { price: '12.00', says: true },
  { price: '0.00', says: false }, // it had a price before
])('what becomes of a fee of $price is said: $says', ({ price, says }) => {
  show({ price, refundPolicyStr: 'not_refundable', refundPolicyConfirmed: true });
  expect(screen.queryByText('Not refundable') !== null).toBe(says);
});

test('a card that is busy takes no presses', () => {
  const card = show({}, { startLoading: true });
  fireEvent.click(screen.getByRole('button'));
  fireEvent.click(screen.getByText('Option 1'));
  expect(card.chosen()).toEqual([]);
});
