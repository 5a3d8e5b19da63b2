import { act, renderHook, waitFor } from '@testing-library/react';

import { AppProviders } from '../../../../../test/AppProviders';
import { createSession } from '../../../../../test/members';
import { createCall, vela } from '../../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import { getDefaultValues, getHeldValues } from './callFormValues';
import { useCallSave } from './useCallSave';

const UPDATE = 'POST /v2/submission-categories/admin/1/update';

test('what is written while the call is on its way goes up as well', async () => {
  const first = createDelayedAnswer();
  const api = new PretendApi().on(UPDATE, first.answer);
  const call = createCall({ publishedDate: null, heroUuid: 'dusk', listingOnly: true });
  const bound = { ...getDefaultValues(call) };
  const onSave = vi.fn();
  const session = createSession();
  const { result, rerender } = renderHook(
    (title: string) =>
      useCallSave({
        call,
        org: vela,
        held: { ...getHeldValues(call), title },
        setIsChanged: () => {},
        onSave,
        onMissingCover: () => {},
      }),
    {
      initialProps: 'Dusk',
      wrapper: ({ children }) => (
        <AppProviders apiClient={api} session={session}>
          {children}
        </AppProviders>
      ),
    },
  );

  act(() => {
    result.current.markAsPosting();
    void result.current.save(bound);
  });
  await waitFor(() => expect(api.received(UPDATE)).toHaveLength(1));
  rerender('Dawn');
  Object.assign(bound, { guidelines: 'Only at dawn.' });
  api.on(UPDATE, { submissionCategory: [call] });
  first.resolve({ submissionCategory: [call] });

  await waitFor(() => expect(onSave).toHaveBeenCalledOnce());
  const [sent, sentAgain] = api.received(UPDATE) as { publishedDate: number }[];
  expect(sentAgain).toMatchObject({
    title: 'Dawn',
    guidelines: 'Only at dawn.',
    publishedDate: sent!.publishedDate,
  });
});
