import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { LoggedInSession, Session } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Work } from '@/domain/works/work';
import * as clipboard from '@/platform/clipboard';

import { createSession } from '../../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../../test/works';
import { WorkInfoModal } from './WorkInfoModal';

const callbacks = {
  onViewLoves: vi.fn(),
  onReport: vi.fn(),
  onEdit: vi.fn(),
  onEditAdminInfo: vi.fn(),
  onEmbed: vi.fn(),
  onUpdateBlock: vi.fn(),
  onClose: vi.fn(),
};

async function openSheet(
  changes: Partial<Work> = {},
  {
    session = createSession(),
    apiClient = new PretendApi(),
  }: { session?: Session; apiClient?: PretendApi } = {},
) {
  const work = createWork(changes);
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { [work.slug]: work } });
  await act(async () => {
    renderInApp(<WorkInfoModal {...callbacks} collectionId="feed/popular/" work={work} />, {
      session,
      store,
      apiClient,
    });
  });
  return { apiClient, getWork: () => store.getState().worksBySlug![work.slug]! };
}

/** What a press does follows a moment later. */
const press = (name: string) => pressLast(name, 1);
/** Of two buttons with the same words, the one of the question that follows the sheet. */
const confirm = (name: string) => pressLast(name, 2);

async function pressLast(name: string, count: number) {
  const buttons = await waitFor(() => {
    const found = screen.getAllByRole('button', { name });
    expect(found.length).toBeGreaterThanOrEqual(count);
    return found;
  });
  await act(async () => {
    fireEvent.click(buttons.at(-1)!);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
}

const userError = (errorType: string) =>
  new ApiError(new Response(), { status: 'userError', payload: [], data: { errorType } }, { url: '' });

const OWN = ['Edit Photo', 'Make Private', 'Copy Instagram Credits', 'Hide from Portfolio', 'Delete Photo'];
const ROWS = ['View Loves', 'Report Photo', ...OWN, 'Embed', 'Block Photo', 'Unblock Photo', 'Make Public'];
const others = [createCredit({ creditedProfile: { id: 8, slug: 'bo' } })];
const stranger = { credits: others, uploaderProfileId: 8 };
const visitor: Session = {};

test.each<{ who: string; work?: Partial<Work>; session?: Session; rows: string[] }>([
  { who: 'its maker', rows: ['View Loves', 'Report Photo', ...OWN, 'Embed'] },
  { who: 'a stranger', work: stranger, rows: ['View Loves', 'Report Photo', 'Embed', 'Block Photo'] },
  {
    who: 'our team',
    work: stranger,
    session: createSession({ id: 40, securityLevel: 100 }),
    rows: [
      'View Loves',
      'Report Photo',
      ...OWN.filter((row) => row !== 'Hide from Portfolio'),
      'Embed',
      'Block Photo',
    ],
  },
  { who: 'a visitor', session: visitor, rows: ['View Loves', 'Report Photo', 'Embed'] },
  {
    who: 'who blocked it',
    work: { ...stranger, blockStatus: 'blockedByViewer' },
    rows: ['Report Photo', 'Unblock Photo'],
  },
  { who: 'whom its maker blocked', work: { ...stranger, blockStatus: 'blockedByOther' }, rows: [] },
])('what a photo offers $who', async ({ work, session, rows }) => {
  await openSheet(work, { session });
  const shown = ROWS.filter((name) => screen.queryByRole('button', { name }));
  expect(shown.toSorted()).toEqual(rows.toSorted());
});

test('a photo that was made public is public, also when no fresh copy can be had', async () => {
  const apiClient = new PretendApi().on('POST /v2/works/set-privacy', {});
  const { getWork } = await openSheet({ isPrivate: true }, { apiClient });
  await press('Make Public');
  await confirm('Make Public');
  await vi.waitFor(() => expect(getWork().isPrivate).toBe(false));
  expect(apiClient.received('POST /v2/works/set-privacy')).toEqual([{ ids: [1], isPrivate: false }]);
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('a photo that was promised to a magazine stays private', async () => {
  const apiClient = new PretendApi().on(
    'POST /v2/works/set-privacy',
    userError('publishWorkExclusivityViolation'),
  );
  const { getWork } = await openSheet({ isPrivate: true }, { apiClient });
  await press('Make Public');
  await confirm('Make Public');
  await screen.findByText('Photo cannot be public yet');
  expect(getWork().isPrivate).toBe(true);
});

test('who may not delete a photo can hide it', async () => {
  const apiClient = new PretendApi()
    .on('DELETE /v2/works/w1', userError('imageDeleteError'))
    .on('POST /v2/works/w1/remove-from-portfolio/ana', {});
  const { getWork } = await openSheet({}, { apiClient });
  await press('Delete Photo');
  await confirm('Delete Photo');
  await screen.findByText('Unable to delete photo');
  await confirm('Hide from Portfolio');
  await press('Hide');
  await vi.waitFor(() => expect(getWork().credits[0]!.showInPortfolio).toBe(false));
  expect(getWork().deletedDate).toBeNull();
});

test('a photo that is hidden can be put back from wherever it was opened', async () => {
  const apiClient = new PretendApi().on('POST /v2/works/w1/un-remove-from-portfolio/ana', {});
  const { getWork } = await openSheet({ credits: [createCredit({ showInPortfolio: false })] }, { apiClient });
  await press('Re-add to Portfolio');
  await press('Re-add');
  await vi.waitFor(() => expect(getWork().credits[0]!.showInPortfolio).toBe(true));
});

test('credits are copied only when the clipboard takes them', async () => {
  const copyText = vi.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  await openSheet();
  await press('Copy Instagram Credits');
  expect(copyText).toHaveBeenCalledWith('Photo: Ana Prado\nVia @revavarudezevo');
});

describe('who looks after several portfolios', () => {
  const own = createSession() as LoggedInSession;
  const vela = { ...own.profile, id: 3, slug: 'vela', fullName: 'Vela' };
  const session = { ...own, detail: { managedReps: [{ managedProfile: vela }] } } as unknown as Session;
  const credits = [createCredit({ id: 1 }), createCredit({ id: 2, creditedProfile: vela })];

  async function openPortfolios(apiClient: PretendApi) {
    const { getWork } = await openSheet({ credits }, { session, apiClient });
    await press('Hide from Portfolio');
    return () => getWork().credits.map(({ showInPortfolio }) => showInPortfolio);
  }

  test('hides each on its own, however quickly they follow', async () => {
    const apiClient = new PretendApi()
      .on('POST /v2/works/w1/remove-from-portfolio/ana', {})
      .on('POST /v2/works/w1/remove-from-portfolio/vela', {});
    const getShown = await openPortfolios(apiClient);
    expect(
      screen
        .getAllByRole('button', { name: /^Hide (Vela|Ana)/ })
        .map((button) => button.getAttribute('aria-label')),
    ).toEqual(['Hide Vela', 'Hide Ana Prado']); // by the profiles' ids
    fireEvent.click(screen.getByRole('button', { name: 'Hide Vela' }));
    fireEvent.click(screen.getByRole('button', { name: 'Hide Ana Prado' }));
    screen.getByRole('button', { name: 'Re-add Vela' });
    await vi.waitFor(() => expect(getShown()).toEqual([false, false]));
  });

  test('has the photo in the portfolio after thinking better of it on a slow line', async () => {
    const hiding = createDelayedAnswer();
    const readding = createDelayedAnswer();
    const apiClient = new PretendApi()
      .on('POST /v2/works/w1/remove-from-portfolio/vela', hiding.answer)
      .on('POST /v2/works/w1/un-remove-from-portfolio/vela', readding.answer);
    const getShown = await openPortfolios(apiClient);
    fireEvent.click(screen.getByRole('button', { name: 'Hide Vela' }));
    fireEvent.click(screen.getByRole('button', { name: 'Re-add Vela' }));
    await act(async () => readding.resolve({}));
    await act(async () => hiding.resolve({}));
    await vi.waitFor(() => expect(apiClient.requests).toHaveLength(2));
    await vi.waitFor(() => expect(getShown()).toEqual([true, true]));
  });
});
