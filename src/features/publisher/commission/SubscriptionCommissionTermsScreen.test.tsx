import { screen, waitFor } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { SubscriptionCommissionTermsContent } from './SubscriptionCommissionTermsContent';
import { SubscriptionCommissionTermsScreen } from './SubscriptionCommissionTermsScreen';

vi.mock('@/navigation/focus', () => ({ useFocusEffect() {}, useIsFocused: () => true }));

const ACCOUNT = 'GET /v2/profiles/vela/account';
const AGREE = 'POST /v2/publisher/subscription-commission-terms-agreed';
const session = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] },
};

function openTerms(params: object, subscriptionCommissionTermsAgreedDate: number | null = null) {
  const account = { ...session.account, subscriptionCommissionTermsAgreedDate };
  const apiClient = new PretendApi()
    .on(ACCOUNT, { session: [{ ...session, profile: vela, account }] })
    .on(AGREE, {});
  const replace = vi.fn();
  renderInApp(<SubscriptionCommissionTermsScreen />, {
    apiClient,
    session,
    route: { name: 'subscription-commission-program', params },
    router: { replace },
  });
  return { apiClient, replace };
}

test('the terms of the first magazine that the member works for', async () => {
  const { replace } = openTerms({});
  await waitFor(() =>
    expect(replace).toHaveBeenCalledWith({
      routeName: 'subscription-commission-program',
      params: { slug: 'vela' },
    }),
  );
});

test('who agrees goes on to the dashboard, and may try again', async () => {
  const { apiClient, replace } = openTerms({ slug: 'vela', catId: '12' });
  apiClient.on(AGREE, new Error('The line is dead'));
  await press('Agree');
  await waitFor(() =>
    expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Agree' }).disabled).toBe(false),
  );
  expect(replace).not.toHaveBeenCalled();

  apiClient.on(AGREE, {});
  await press('Agree');
  await waitFor(() =>
    expect(replace).toHaveBeenCalledWith({
      routeName: 'submission-admin',
      params: { slug: 'vela', categoryId: 12 },
    }),
  );
  expect(apiClient.received(AGREE)).toEqual([{ orgSlug: 'vela' }, { orgSlug: 'vela' }]);
});

test('terms that could not be loaded can be loaded again', async () => {
  const apiClient = new PretendApi().on(ACCOUNT, new Error('The line is dead'));
  renderInApp(<SubscriptionCommissionTermsContent onAgree={() => {}} onDone={() => {}} slug="vela" />, {
    apiClient,
    session,
  });
  await screen.findByText(/The line is dead/);
  apiClient.on(ACCOUNT, { session: [{ ...session, profile: vela }] });
  await press('Retry');
  await screen.findByRole('button', { name: 'Agree' });
});

test('who agreed before reads when', async () => {
  const { replace } = openTerms({ slug: 'vela' }, new Date(2026, 4, 20).getTime());
  await screen.findByText(/5\/20\/2026/);
  await press('Done');
  expect(replace).toHaveBeenCalledOnce();
});
