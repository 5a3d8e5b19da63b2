import { act } from '@testing-library/react';

import { renderInApp } from '../../test/renderInApp';
import { getSubmissionRoute } from './routeHelpers';
import { useHandOff } from './useHandOff';

function HandOff({ submissionId }: { readonly submissionId: number | null }) {
  const route = submissionId ? getSubmissionRoute({ slug: 'ana', submissionId }) : null;
  useHandOff(route, { slug: 'ana', submissionId: null });
  return null;
}

test('each submission that an inbox is asked for opens once, and leaves the list behind it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const router = { navigate: vi.fn(), replaceParams: vi.fn() };
  const { rerender } = renderInApp(<HandOff submissionId={5} />, { router });
  for (const submissionId of [5, null, 5, 6, null]) {
    rerender(<HandOff submissionId={submissionId} />);
    await act(() => vi.runAllTimersAsync());
  }

  expect(router.replaceParams.mock.calls).toEqual(Array(3).fill([{ slug: 'ana', submissionId: null }]));
  expect(router.navigate.mock.calls.map(([route]) => route.params.submissionId)).toEqual([5, 5, 6]);
});
