import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { JobPaymentInfo } from '@/domain/jobs/jobPost';

import { renderInApp } from '../../../../test/renderInApp';
import { JobContractBidEditor } from './JobContractBidEditor';
import { JobContractBidEditorModal } from './JobContractBidEditorModal';

const daily = (currencyMajorPart: number): JobPaymentInfo => ({
  isPaid: true,
  rateType: 'daily',
  currencyCode: 'EUR',
  currencyMajorPart,
  currencyMinorPart: 0,
});

test.each([
  { payment: { ...daily(700), isPaid: false }, amount: '' }, // its client has changed "Paid" to "Unpaid"
  { payment: daily(1000), amount: '1000' }, // of "1,000", one digit less would make 1
])('a bid of one’s own begins with the "$amount" that is paid, and is what one reads', async (given) => {
  const { payment, amount } = given;
  const onChange = vi.fn<Parameters<typeof JobContractBidEditor>[0]['onChange']>();
  renderInApp(
    <JobContractBidEditor
      bidOpts={[
        { type: 'budget', paymentInfo: payment },
        { type: 'custom', paymentInfo: payment },
      ]}
      defaultBidType="budget"
      isClient={false}
      onChange={onChange}
    />,
  );
  fireEvent.click(await screen.findByRole('radio', { name: /Custom Bid/ }));
  expect(screen.getByLabelText<HTMLInputElement>('Amount').value).toBe(amount);
  expect(onChange.mock.lastCall?.[0].paymentInfo.isPaid).toBe(payment.isPaid);
});

test('when the other side names another price meanwhile, the bid that shows is the one that is sent', async () => {
  const onSubmit = vi.fn(async () => {});
  const draw = ({ current, midpoint }: { readonly current: number; readonly midpoint: number }) => (
    <JobContractBidEditorModal
      bidOpts={[
        { type: 'current', paymentInfo: daily(current) },
        { type: 'midpoint', paymentInfo: daily(midpoint) },
        { type: 'custom', paymentInfo: daily(current) },
      ]}
      defaultBidType="current"
      hasOffer={false}
      isClient={false}
      onCancel={() => {}}
      onSubmit={onSubmit}
      submitLabel="Send"
      title="Negotiate Price"
    />
  );
  const page = renderInApp(draw({ current: 400, midpoint: 350 }));
  fireEvent.click(await screen.findByRole('radio', { name: /350/ }));

  page.rerender(draw({ current: 500, midpoint: 450 }));
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('450');
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  expect(onSubmit).toHaveBeenCalledWith({ type: 'midpoint', paymentInfo: daily(450) }, null);
});
