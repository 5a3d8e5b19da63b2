import { ApiError } from '@/core/api/ApiError';
import { setUnsentOwner } from '@/core/storage/unsent';
import * as tracking from '@/core/tracking/tracking';
import type { Submission } from '@/domain/submissions/submission';
import * as dialogs from '@/ui/dialogs/alertDialogs';

import { createSession } from '../../../../test/members';
import { createCall } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { handleSubmit } from './handleSubmit';

const [free, paid] = [createPricingOption(), createPricingOption({ id: 2, price: '10.00' })];
const category = createCall({ pricingOptions: [paid, free] });
const VALIDATE = 'POST /v2/submissions/77/validate';
const SUBMIT = 'POST /v2/submissions/77/submit';
const lost = new ApiError(undefined, undefined, { url: '' });

function prepare(submission: Partial<Submission> = {}, isInFront = true) {
  const trackEvent = vi.spyOn(tracking, 'trackEvent').mockResolvedValue();
  const showAlertDialog = vi.spyOn(dialogs, 'showAlertDialog').mockResolvedValue(null);
  const apiClient = new PretendApi().on(VALIDATE, {}).on(SUBMIT, {});
  const opened: string[] = [];
  const submit = (choices: Partial<Parameters<typeof handleSubmit>[2]> = {}) =>
    handleSubmit(
      apiClient,
      { navigate: ({ routeName }) => opened.push(routeName), isFocused: () => isInFront },
      {
        editorSession: createSession(),
        submission: createSubmission({ category, ...submission }),
        selectedPricingOption: free,
        selectedProOnlyOption: false,
        copyrightDeclared: false,
        ...choices,
      },
    );
  return { apiClient, opened, submit, trackEvent, showAlertDialog };
}

test('a free submission is checked, sent, and told of', async () => {
  const { apiClient, opened, submit, trackEvent } = prepare();
  await submit();
  expect([apiClient.received(VALIDATE), apiClient.received(SUBMIT)]).toEqual([
    [{ copyrightHolder: false }],
    [{}],
  ]);
  expect(opened).toEqual(['submission-received']);
  expect(trackEvent.mock.lastCall?.[1]).toMatchObject({
    type: 'finishedSubmission',
    data: { isFirstOption: true, amountPaid: 0, optId: 1 },
  });
});

test('who left while it was being sent is not called back', async () => {
  const { apiClient, opened, submit } = prepare({}, false);
  await submit();
  expect([apiClient.received(SUBMIT), opened]).toEqual([[{}], []]);
});

test('the copyright declaration goes along', async () => {
  const { apiClient, submit } = prepare();
  await submit({ copyrightDeclared: true });
  expect(apiClient.received(SUBMIT)).toEqual([{ copyrightHolder: true }]);
});

test('what was sent before is only left', async () => {
  const { apiClient, opened, submit } = prepare({ status: 'submitted' });
  await submit();
  expect([apiClient.requests, opened]).toEqual([[], ['submission']]);
});

test('nothing is sent that has to be paid for: the phone says why', async () => {
  const { apiClient, opened, submit, showAlertDialog } = prepare();
  await expect(submit({ selectedPricingOption: paid })).rejects.toThrow('Paid options');
  expect([apiClient.received(SUBMIT), opened]).toEqual([[], []]);
  expect(showAlertDialog).toHaveBeenCalledOnce();
});

test('a submission whose answer got lost is not sent twice', async () => {
  setUnsentOwner(7);
  const { apiClient, opened, submit } = prepare();
  const DETAIL = 'GET /v2/submissions/77/detail';
  apiClient.on(SUBMIT, lost).on(DETAIL, lost);
  await expect(submit()).rejects.toBe(lost);

  apiClient.on(DETAIL, { submission: [createSubmission({ status: 'submitted' })] });
  await submit();
  expect(apiClient.received(SUBMIT)).toHaveLength(1);
  expect(opened).toEqual(['submission-received']);
});
