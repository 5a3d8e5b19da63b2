import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { createWork } from '../../../test/works';
import type { ContentCategoryAdmin } from './genres/workGenreAdmin';
import { WorkModeratorButton } from './WorkModeratorButton';

const work = createWork({ slug: 'dawn' });
const GENRES = 'GET /v2/admin/works/dawn/content-categories';

const createGenre = (id: number, slug: string): ContentCategoryAdmin => ({
  contentCategory: { id, slug, displayName: slug },
  workContentCategory: {
    isPrimary: false,
    weight: 1,
    boost: null,
    muted: false,
    dateMuted: null,
    showDate: null,
    dateCreated: null,
    createdBy: null,
    dateDeleted: null,
  },
});

async function openMenu(api: PretendApi, collectionId: string) {
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { dawn: work } });
  renderInApp(
    <WorkModeratorButton
      collectionId={collectionId}
      iconSize={16}
      onRefreshWork={() => {}}
      pressableSize={30}
      theme="dark"
      work={work}
    />,
    { apiClient: api, store },
  );
  await press(/^Moderate/);
  return store;
}

const press = (name: string | RegExp) =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name })));

test('a work that leaves one genre’s feed shows so at once, and stays there when the service refuses', async () => {
  const answer = createDelayedAnswer();
  const api = new PretendApi()
    .on(GENRES, { contentCategoryAdmin: [createGenre(1, 'fashion')] })
    .on('POST /v2/works/dawn/content-categories/fashion/set-mute-status', answer.answer);
  const store = await openMenu(api, 'feed/popular/fashion');
  const isMuted = () => store.getState().workContentCategoriesBySlug?.dawn?.[0]?.workContentCategory.muted;
  const getIcon = () => screen.getByRole('button', { name: /^Moderate/ }).innerHTML;
  const icon = getIcon();
  await press('Mute in Fashion feed');
  expect(isMuted()).toBe(true);
  expect(getIcon()).not.toBe(icon);
  await act(async () => answer.reject(new Error('Not now')));
  expect(await screen.findByText('Unable to mute work: Not now')).toBeTruthy();
  expect(isMuted()).toBe(false);
  expect(getIcon()).toBe(icon);
});

test('a work that the service keeps in the feeds does not look muted', async () => {
  const api = new PretendApi()
    .on(GENRES, { contentCategoryAdmin: [createGenre(1, 'fashion')] })
    .on('POST /v2/works/dawn/mute', new Error('Not yours to mute'));
  const store = await openMenu(api, 'feed/popular/fashion');
  await press('Mute in all feeds');
  expect(await screen.findByText('Not yours to mute')).toBeTruthy();
  expect(store.getState().worksBySlug?.dawn?.muted).toBeFalsy();
});

test('a mute lasts, though the genres were asked for before it', async () => {
  const genre = createGenre(1, 'fashion');
  const early = createDelayedAnswer();
  const api = new PretendApi()
    .on(GENRES, early.answer)
    .on('POST /v2/works/dawn/content-categories/fashion/set-mute-status', {});
  const store = await openMenu(api, 'feed/popular/fashion');
  await press('Mute in Fashion feed');
  const muted = { ...genre, workContentCategory: { ...genre.workContentCategory, muted: true } };
  api.on(GENRES, { contentCategoryAdmin: [muted] });
  await act(async () => early.resolve({ contentCategoryAdmin: [genre] }));
  await waitFor(() => expect(store.getState().workContentCategoriesBySlug?.dawn).toEqual([muted]));
});

test('the mark for machine-made photos follows the service, where no feed is concerned', async () => {
  const genres = [createGenre(1, 'fashion')];
  const api = new PretendApi()
    .on(GENRES, () => ({ contentCategoryAdmin: [...genres] }))
    .on('POST /v2/works/dawn/content-categories/add', () => {
      genres.push(createGenre(9, 'ai'));
      return {};
    })
    .on('DELETE /v2/works/dawn/content-categories/9', {});
  await openMenu(api, 'profile/ana/all');
  expect(screen.queryByRole('button', { name: /^Mute in .* feed$/ })).toBeNull();
  await press('Mark AI');
  await press('Unmark AI');
  expect(api.received('POST /v2/works/dawn/content-categories/add')).toEqual([{ slug: 'ai' }]);
  expect(api.received('DELETE /v2/works/dawn/content-categories/9')).toHaveLength(1);
});
