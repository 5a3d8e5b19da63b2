import { act } from '@testing-library/react';

import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { useAdminDeleteRequestFetcher } from './useAdminDeleteRequestFetcher';

test('a request is watched until it is done', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const name = 'GET /v2/admin/profiles/ana/delete-request';
  const answer = (requestStatus: string) => ({ adminProfileSupportRequest: [{ id: 1, requestStatus }] });
  const apiClient = new PretendApi().on(name, answer('queued_for_processing'));
  function Probe() {
    useAdminDeleteRequestFetcher({ profile: { slug: 'ana' }, pollInterval: 1000 });
    return null;
  }
  const passTime = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

  renderInApp(<Probe />, { apiClient });
  await passTime(2500);
  expect(apiClient.received(name)).toHaveLength(3);
  apiClient.on(name, answer('processing_completed'));
  for (let second = 0; second < 5; second++) await passTime(1000);
  expect(apiClient.received(name)).toHaveLength(4);
});
