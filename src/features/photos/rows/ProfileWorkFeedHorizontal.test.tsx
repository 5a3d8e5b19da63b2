import { act, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore, type Store } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

import { comeBackOnline } from '../../../../test/comeBackOnline';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { ProfileWorkFeedHorizontal, type ProfileWorkFeedHorizontalProps } from './ProfileWorkFeedHorizontal';

const HOT = 'GET /v2/profiles/ana/hot-works';

const open = (
  apiClient: PretendApi,
  { store, ...props }: Partial<ProfileWorkFeedHorizontalProps> & { readonly store?: Store } = {},
) =>
  renderInApp(
    <ProfileWorkFeedHorizontal
      profileSecurityLevel={30}
      profileSlug="ana"
      profileSpecialtyName="Photographer"
      showDigitals={false}
      workHeight={150}
      workLimit={15}
      workType="hot"
      {...props}
    />,
    { apiClient, store, session: createSession({ id: 8, slug: 'freya' }) },
  );

test('works that could not be loaded without a network come once it is back', async () => {
  const apiClient = new PretendApi().on(HOT, new ApiError(undefined, undefined, { url: '' }));
  open(apiClient);
  await screen.findByLabelText('Something went wrong');
  apiClient.on(HOT, { work: [createWork()] });
  await comeBackOnline(() => screen.getByRole('button', { name: /^Love:/ }));
});

const DIGITALS = 'GET /v2/profiles/ana/model-digitals';
const headshot = { id: 1, shotType: 'headshot', dateCreated: 1 };
const pageWithoutDigitals = { ...ana, detail: { digitals: [] } } as unknown as Profile;

test('who had no photos and no digitals, or none for this member, shows them at the next look', async () => {
  const apiClient = new PretendApi().on(HOT, { work: [] }).on(DIGITALS, { profileModelDigital: [] });
  // The member has opened the page, too.
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ana: pageWithoutDigitals } });
  const model = { store, profileSpecialtyName: 'Model', showDigitals: true };
  const { unmount } = open(apiClient, model);
  await screen.findByText('No public photos to show');
  unmount();

  apiClient.on(HOT, { work: [createWork()] }).on(DIGITALS, { profileModelDigital: [headshot] });
  open(apiClient, model);
  await screen.findByRole('button', { name: /^Love:/ });
  await screen.findByRole('button', { name: /Headshot/ });
});

test('digitals that a model has removed are gone from their strip, too', async () => {
  const apiClient = new PretendApi()
    .on(HOT, { work: [createWork()] })
    .on(DIGITALS, { profileModelDigital: [headshot] });
  const store = createStore(getEmptyStoreState());
  const model = { store, profileSpecialtyName: 'Model', showDigitals: true };
  const { unmount } = open(apiClient, model);
  await screen.findByRole('button', { name: /Headshot/ });
  unmount();

  // The member opens the page of the model, who has removed it meanwhile.
  apiClient.on(DIGITALS, { profileModelDigital: [] });
  store.setState({ profilesBySlug: { ana: pageWithoutDigitals } });
  open(apiClient, model);
  await screen.findByRole('button', { name: /^Love:/ });
  expect(screen.queryByRole('button', { name: /Headshot/ })).toBeNull();
});

test('who had no photos is not called a failure without a network, and is looked at again with it', async () => {
  const apiClient = new PretendApi().on(HOT, { work: [] });
  const store = createStore(getEmptyStoreState());
  const { unmount } = open(apiClient, { store });
  await screen.findByText('No public photos to show');
  unmount();

  apiClient.on(HOT, new ApiError(undefined, undefined, { url: '' }));
  open(apiClient, { store });
  await waitFor(() => expect(apiClient.asked(HOT)).toHaveLength(2));
  await act(async () => {}); // the failure has come
  screen.getByText('No public photos to show');
  apiClient.on(HOT, { work: [createWork()] });
  await comeBackOnline(() => screen.getByRole('button', { name: /^Love:/ }));
});

/** A portfolio that begins with photos that this member doesn't get to see. */
function servePortfolio({ hidden, shown }: { readonly hidden: number; readonly shown: number }) {
  const works = Array.from({ length: hidden + shown }, (_, id) =>
    createWork({
      id,
      hasSensitiveContent: id < hidden,
      primaryCategory: id < hidden ? 'boudoir' : 'fashion',
    }),
  );
  const apiClient: PretendApi = new PretendApi().on(HOT, (): { work: Work[] } => {
    const { offset, limit, contentCategorySlug: genre } = apiClient.asked(HOT).at(-1)!;
    const found = works.filter(({ primaryCategory }) => !genre || primaryCategory === genre);
    return { work: found.slice(Number(offset), Number(offset) + Number(limit)) };
  });
  return apiClient;
}

test.each([
  { foundBy: 'name', hidden: 15, shown: 20, requests: 2 },
  { foundBy: 'genre', hidden: 15, shown: 20, workCategorySlug: 'boudoir', requests: 3 },
  { foundBy: 'name', hidden: 500, shown: 0, requests: 2 },
  { foundBy: 'name', hidden: 15, shown: 0, requests: 2 }, // the second page hides nothing more
])(
  'of $hidden hidden photos and $shown others, a search by $foundBy shows what it can',
  async (portfolio) => {
    const { shown, workCategorySlug, requests } = portfolio;
    const apiClient = servePortfolio(portfolio);
    open(apiClient, { excludeSensitiveContent: true, workCategorySlug });
    if (shown) expect(await screen.findAllByRole('button', { name: /^Love:/ })).not.toEqual([]);
    else await screen.findByText('Sensitive photos are hidden');
    expect(apiClient.asked(HOT)).toHaveLength(requests);
  },
);
