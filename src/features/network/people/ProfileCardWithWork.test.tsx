import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';

import { range } from '@/core/lists';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';

import { ana } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { ProfileCardWithWork } from './ProfileCardWithWork';

const DIGITALS = 'GET /v2/profiles/bo/model-digitals';
const HOT = 'GET /v2/profiles/bo/hot-works';
const COVERS = 'GET /v2/profiles/bo/cover-works';

const bo = { ...ana, id: 8, slug: 'bo', fullName: 'Bo Lind' };
const createWorks = (count: number) => range(count).map((id) => createWork({ id, width: 800, height: 1200 }));
const createApi = () => new PretendApi().on(DIGITALS, { profileModelDigital: [] });

async function renderCard(
  apiClient: PretendApi,
  props: Partial<ComponentProps<typeof ProfileCardWithWork>> = {},
) {
  const view = renderInApp(
    <ProfileCardWithWork profile={bo} workDetailRouteName="profile-item-work-detail" {...props} />,
    { apiClient },
  );
  await act(async () => {});
  return view;
}

const getWorks = () => screen.queryAllByRole('link', { name: /^Photo by/ });

test('a full strip draws what is in sight and ends in a way to the profile', async () => {
  const onSelectProfile = vi.fn();
  const apiClient = createApi().on(HOT, { work: createWorks(15) });
  await renderCard(apiClient, { onSelectProfile });
  expect(getWorks().length).toBeGreaterThan(3);
  expect(getWorks().length).toBeLessThanOrEqual(8);
  expect(apiClient.requests.find(({ name }) => name === HOT)!.path).toContain('limit=15');

  fireEvent.click(screen.getByRole('button', { name: 'More photos, Bo Lind' }));
  expect(onSelectProfile).toHaveBeenCalledExactlyOnceWith(bo);
});

test.each([
  { name: 'a few works', api: { [HOT]: { work: createWorks(2) } }, works: 2, says: null },
  { name: 'no works', api: { [HOT]: { work: [] } }, works: 0, says: 'No public photos to show' },
  {
    name: 'a blocked member',
    api: { [HOT]: { work: createWorks(2) } },
    props: { profile: { ...bo, blockStatus: 'blockedByViewer' as const } },
    works: 0,
    says: null,
  },
  {
    name: 'an organisation without covers',
    api: { [COVERS]: { work: [] }, [HOT]: { work: createWorks(3) } },
    props: { profile: { ...bo, profileType: 'organization' as const } },
    works: 3,
    says: null,
  },
])('$name: $works works and "$says"', async ({ api, props, works, says }) => {
  const apiClient = createApi();
  for (const [name, answer] of Object.entries(api)) apiClient.on(name, answer);
  await renderCard(apiClient, props);
  await act(async () => {});
  expect(getWorks()).toHaveLength(works);
  expect(screen.queryByText('No public photos to show')?.textContent ?? null).toBe(says);
  expect(screen.queryByRole('button', { name: /^More photos/ })).toBeNull();
});

test('the strip of a model waits for the digitals, but not for ever', async () => {
  const digitals = createDelayedAnswer();
  const apiClient = createApi()
    .on(HOT, { work: createWorks(2) })
    .on(DIGITALS, digitals.answer);
  await renderCard(apiClient, { profile: { ...bo, defaultSpecialtyName: 'Model' } });
  expect(getWorks()).toHaveLength(0);
  await act(async () => digitals.reject(new Error('offline')));
  expect(getWorks()).toHaveLength(2);
});

test('a card far down the page asks for nothing until it comes near', async () => {
  const apiClient = createApi().on(HOT, { work: createWorks(2) });
  let top = 5000;
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, top, 390, 150),
  );
  renderInApp(
    <ScrollViewWithContext id="page">
      <ProfileCardWithWork profile={bo} />
    </ScrollViewWithContext>,
    { apiClient },
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(apiClient.requests).toEqual([]);

  top = 900;
  const page = document.getElementById('page')!;
  page.scrollTop = 4100;
  await act(async () => {
    fireEvent.scroll(page);
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  expect(apiClient.requests.map(({ name }) => name)).toContain(HOT);
  vi.restoreAllMocks();
});
