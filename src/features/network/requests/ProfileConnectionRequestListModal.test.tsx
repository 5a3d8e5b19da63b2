import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { range } from '@/core/lists';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileConnectionRequestListModal } from './ProfileConnectionRequestListModal';

const REQUESTS = 'GET /v2/profiles/ana/connection-requests-by-reputation';

test('whoever answers some invitations finds all others further down', async () => {
  const people = range(30).map((at) => ({
    profile: { ...ana, id: 100 + at, slug: `p${at}`, fullName: `Person ${at}`, followedBack: true },
  }));
  const apiClient = new PretendApi();
  const countAnswers = () => apiClient.requests.filter(({ name }) => name.startsWith('POST')).length;
  apiClient
    .on('GET /v2/profiles/p0', { profile: [people[0]!.profile] })
    .on('POST /v2/follow-profiles', {})
    .on('POST /v2/profiles/p1/decline-follow-back', {})
    .on(REQUESTS, () => {
      const { offset, limit } = apiClient.asked(REQUESTS).at(-1)!;
      return { connectionRequest: people.slice(countAnswers() + Number(offset)).slice(0, Number(limit)) };
    });
  renderInApp(<ProfileConnectionRequestListModal onClose={() => {}} profile={ana} refreshKey={null} />, {
    apiClient,
    router: {},
  });

  fireEvent.click(await screen.findByLabelText('Accept: Person 0'));
  fireEvent.click(await screen.findByLabelText('Decline: Person 1'));
  await waitFor(() => expect(countAnswers()).toBe(2));
  await scrollDownTo('Person 20');
  await scrollDownTo('Person 29');
});

async function scrollDownTo(name: string) {
  const list = document.getElementById('profile-list')!;
  for (let scrollTop = 0; scrollTop < 9000 && !screen.queryByText(name); scrollTop += 300) {
    const sizes = { scrollTop, scrollHeight: scrollTop + 600, offsetHeight: 600 }; // a page without a layout has none
    for (const [key, value] of Object.entries(sizes))
      Object.defineProperty(list, key, { configurable: true, value });
    fireEvent.scroll(list);
    await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
  }
  screen.getByText(name);
}
