import { screen } from '@testing-library/react';

import { PretendApi } from '../../../../test/PretendApi';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { EmailSuppressionModal } from './EmailSuppressionModal';

test('what was chosen gives way to what a colleague has set since', async () => {
  const email = { id: 1, email: 'ben@example.com', isDefault: true, suppressionDate: null };
  const draw = (suppressionReason: 'bounce' | 'complaint' | null, isOpen = true) => (
    <EmailSuppressionModal
      email={{ ...email, suppressionReason }}
      isOpen={isOpen}
      onClose={() => {}}
      onRefresh={() => {}}
      profile={{ slug: 'ben' }}
    />
  );
  const { rerender } = renderInApp(draw(null), { apiClient: new PretendApi() });
  const isOff = () => screen.getByRole('button', { name: 'Update' }).getAttribute('aria-disabled') === 'true';
  await press('None');
  await press('Bounce');
  expect(isOff()).toBe(false);
  rerender(draw(null, false));
  rerender(draw(null));
  expect(isOff()).toBe(false); // the sheet keeps a choice

  rerender(draw('complaint'));
  expect(isOff()).toBe(true);
  screen.getByText('Complaint');
});
