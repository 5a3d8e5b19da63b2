import { screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { SubmissionCheckoutScreen } from './SubmissionCheckoutScreen';

const CHECKOUT = 'POST /v2/submissions/77/checkout';

function open(submission: object) {
  const submissionCheckout = { ...submission, serviceFee: 150, applyServiceFee: true };
  const apiClient = new PretendApi().on(CHECKOUT, { submissionCheckout: [submissionCheckout] });
  const replace = vi.fn();
  renderInApp(<SubmissionCheckoutScreen />, {
    apiClient,
    route: { name: 'submission-checkout', params: { submissionId: '77', copyrightHolder: 'perhaps' } },
    router: { replace },
  });
  return { apiClient, replace };
}

test('the app says that it takes no payments, whatever is wrong with the submission', async () => {
  const { apiClient, replace } = open({ errorCode: 'submissionNotReady', submission: createSubmission({}) });
  expect(await screen.findByText(/Please use the website/)).toBeTruthy();
  expect(apiClient.received(CHECKOUT)).toEqual([{ copyrightHolder: null }]);
  expect(replace).not.toHaveBeenCalled();
});

test('a submission that is paid for shows that it was received', async () => {
  const { replace } = open({ errorCode: null, submission: createSubmission({ paid: true }) });
  await waitFor(() => expect(replace).toHaveBeenCalledTimes(1));
  expect(replace).toHaveBeenCalledWith({
    routeName: 'submission-received',
    params: { slug: 'ana', submissionId: 77 },
  });
  expect(screen.queryByText(/Please use the website/)).toBeNull();
});
