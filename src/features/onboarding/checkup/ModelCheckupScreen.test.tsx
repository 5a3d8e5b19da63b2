import { screen } from '@testing-library/react';

import { EMPTY_MEASUREMENTS } from '@/domain/measurements/measurements';
import type { Gender } from '@/domain/profile/profile';
import { NotificationProvider } from '@/member/news/NotificationProvider';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ModelCheckupScreen } from './ModelCheckupScreen';

const model = { ...ana, gender: 'female' as Gender };
const freya = { ...model, id: 8, slug: 'freya', fullName: 'Freya' };
const reps = [{ id: 1, managedProfile: freya, title: 'Booker' }];

test.each([
  { who: 'a stranger', managedReps: [], level: 30, opens: 'ana' },
  { who: 'who speaks for her', managedReps: reps, level: 30, opens: 'freya' },
  { who: 'our staff', managedReps: [], level: 35, opens: 'freya' },
])('a link to the card of Freya leads $who to $opens', async ({ managedReps, level, opens }) => {
  const detail = { measurements: EMPTY_MEASUREMENTS, digitals: [] };
  const apiClient = new PretendApi().on('GET /v2/app-session', {});
  for (const profile of [model, freya]) {
    apiClient.on(`GET /v2/profiles/${profile.slug}`, { profile: [{ ...profile, detail }] });
  }
  vi.spyOn(console, 'error').mockReturnValue(); // the session does not come anew here
  renderInApp(
    <NotificationProvider>
      <ModelCheckupScreen />
    </NotificationProvider>,
    {
      apiClient,
      session: { ...createSession({ securityLevel: level }), detail: { managedReps } },
      route: { name: 'model-checkup', params: { slug: 'freya' } },
      router: {},
    },
  );
  await screen.findByText('Model Card Checkup');
  const asked = apiClient.requests.filter(({ name }) => /^GET .v2.profiles.\w+$/.test(name));
  expect(asked.map(({ name }) => name)).toEqual([`GET /v2/profiles/${opens}`]);
  vi.mocked(console.error).mockRestore();
});
