import { screen, within } from '@testing-library/react';

import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { renderInApp } from '../../../../../test/renderInApp';
import { createPricingOption } from '../../../../../test/submissions';
import { CallForWorkPricingOptionsAdmin } from './CallForWorkPricingOptionsAdmin';

const call = {
  id: 5,
  title: 'Dusk',
  owner: { id: 9 },
  minImages: 2,
  maxImages: 6,
  autoRejectDays: 7,
} as SubmissionCategory;

const createOption = (id: number, price: string, changes: Partial<PricingOption> = {}) =>
  createPricingOption({
    id,
    title: `For ${price}`,
    price,
    decisionTimeframeHours: 720,
    isCustomImageNum: false,
    minImages: 1,
    maxImages: 3,
    ...changes,
  });

const renderOptions = (pricingOptions: readonly PricingOption[]) =>
  renderInApp(
    <CallForWorkPricingOptionsAdmin
      category={call}
      onDeletePricingOption={() => {}}
      onReadPricingOptions={() => {}}
      onSavePricingOption={() => {}}
      pricingOptions={pricingOptions}
    />,
  );

test('options stand by price, with what the call says by now', async () => {
  const retired = { categoryId: 5, pricingOptionId: 3, dateDeleted: 77 };
  const { container } = renderOptions([
    createOption(1, '10.00'),
    createOption(2, '0.00', { isCustomImageNum: true }),
    createOption(3, '2.00', { categoryPricingOptions: [retired] }),
    createOption(4, '5.99', { pricingOptionTypeStr: 'priority', decisionTimeframeHours: 48 }),
  ]);
  expect((await screen.findAllByText(/^For /)).map(({ textContent }) => textContent)).toEqual([
    'For 0.00',
    'For 5.99',
    'For 10.00',
  ]);
  const page = within(container);
  expect(page.getAllByText('7d')).toHaveLength(2);
  expect(page.getAllByText('48h')).toHaveLength(1);
  expect(page.getAllByText('2–6 images')).toHaveLength(2);
  expect(page.getAllByText('1–3 images')).toHaveLength(1);
});

test('a call without options says how to begin', async () => {
  renderOptions([]);
  await screen.findByText(/has no active options/);
  screen.getByText('Priority Review');
});
