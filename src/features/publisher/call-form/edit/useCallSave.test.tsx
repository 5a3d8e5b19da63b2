import { act, renderHook, waitFor } from '@testing-library/react';

import type { PricingOption } from '@/domain/calls/pricingOption';

import { AppProviders } from '../../../../../test/AppProviders';
import { createSession } from '../../../../../test/members';
import { createCall, vela } from '../../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import { createPricingOption } from '../../../../../test/submissions';
import { useCoverId } from '../cover/useCoverId';
import { getDefaultValues, getHeldValues } from './callFormValues';
import { useCallSave } from './useCallSave';

const UPDATE = 'POST /v2/submission-categories/admin/1/update';

const READ = 'GET /v2/submission-categories/admin/1';
const call = createCall({ publishedDate: null, heroUuid: 'dusk', listingOnly: true });

function openForm(api: PretendApi, options: readonly PricingOption[] = []) {
  const onSave = vi.fn();
  const session = createSession();
  const form = renderHook(
    (title: string) => {
      const cover = useCoverId(call, () => {});
      const saving = useCallSave({
        call,
        org: vela,
        held: { ...getHeldValues(call), pricingOptions: options, title },
        getCoverId: cover.getLatest,
        setIsChanged: () => {},
        onStored: () => {},
        onSave,
        onMissingCover: () => {},
      });
      return { ...saving, cover };
    },
    {
      initialProps: 'Dusk',
      wrapper: ({ children }) => (
        <AppProviders apiClient={api} session={session}>
          {children}
        </AppProviders>
      ),
    },
  );
  return { ...form, onSave, bound: { ...getDefaultValues(call) } };
}

test('what is written while the call is on its way goes up as well', async () => {
  const first = createDelayedAnswer();
  const api = new PretendApi().on(READ, { submissionCategory: [call] }).on(UPDATE, first.answer);
  const { result, rerender, onSave, bound } = openForm(api);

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

test('a new cover is saved with the call, though it could not be read at once', async () => {
  const api = new PretendApi().on(READ, new Error('Offline')).on(UPDATE, { submissionCategory: [call] });
  const { result, bound } = openForm(api);
  await act(() => result.current.cover.read().catch(() => null));
  await act(async () => {
    await result.current.save(bound);
  });
  expect(result.current.error?.message).toBe('Offline');
  expect(api.received(UPDATE)).toEqual([]);

  const answer = createDelayedAnswer();
  api.on(READ, answer.answer);
  act(() => void result.current.save(bound));
  await act(async () => answer.resolve({ submissionCategory: [{ ...call, heroUuid: 'dawn' }] }));
  await waitFor(() => expect(api.received(UPDATE)).toMatchObject([{ heroUuid: 'dawn' }]));
});

test.each([
  { days: 7, hours: 72, mark: undefined },
  { days: 3, hours: 72, mark: 'A priority review has to be faster than the standard one' },
  { days: 30, hours: 900, mark: undefined }, // stored so, and not what the editor came for
])('all answered within $days days, and those who pay within $hours hours: $mark', async (row) => {
  const api = new PretendApi()
    .on(READ, { submissionCategory: [call] })
    .on(UPDATE, { submissionCategory: [call] });
  const priority = { pricingOptionTypeStr: 'priority', decisionTimeframeHours: row.hours } as const;
  const { result, bound } = openForm(api, [createPricingOption(priority)]);
  await act(async () => {
    await result.current.save({ ...bound, autoRejectDays: row.days });
  });
  expect(result.current.errors.autoRejectDays).toBe(row.mark);
});
