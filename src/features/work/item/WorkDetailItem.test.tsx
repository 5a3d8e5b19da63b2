import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import type { Work } from '@/domain/works/work';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { WorkDetailItem, type WorkDetailItemProps } from './WorkDetailItem';

async function showWork(changes: Partial<Work> = {}, props: Partial<WorkDetailItemProps> = {}) {
  const actions = {
    onToggleLove: vi.fn(),
    onShowLoves: vi.fn(),
    onShowComments: vi.fn(),
    onShowCredits: vi.fn(),
    onShare: vi.fn(),
    onZoomStart: vi.fn(),
    onZoomEnd: vi.fn(),
  };
  const work = createWork({ loveCount: 1200, caption: 'In red', ...changes });
  let change: (props: Partial<WorkDetailItemProps>) => void = () => {};

  function Host() {
    const [changed, setChanged] = useState(props);
    change = setChanged;
    return (
      <WorkDetailItem
        collectionId="feed/popular/"
        containerWidth={400}
        doubleTapLove
        fadeOnBlur
        focused
        height={500}
        layout="small"
        width={400}
        work={work}
        {...actions}
        {...changed}
      />
    );
  }
  renderInApp(<Host />, { session: createSession() });
  await wait(0);
  return {
    ...actions,
    work,
    change: (next: Partial<WorkDetailItemProps>) => act(() => change({ ...props, ...next })),
  };
}

const touch = { buttons: 1, clientX: 50, clientY: 50, isPrimary: true, pointerId: 1, pointerType: 'touch' };

async function tap(view: Element) {
  await act(async () => void fireEvent.pointerDown(view, touch));
  await wait(30);
  await act(async () => void fireEvent.pointerUp(view, { ...touch, buttons: 0 }));
}

const getPicture = () => screen.getByAltText('Photo by Ana Prado');
const isPressable = (name: string) => !screen.getByRole('button', { name, hidden: true }).closest('[inert]');

beforeEach(() => {
  vi.useFakeTimers();
  // Taps count inside a view only.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 400, 500));
});

test('one tap hides and shows what lies over the picture, two taps love the work', async () => {
  const { work, onToggleLove, onZoomStart, onZoomEnd } = await showWork();
  await tap(getPicture());
  await wait(50);
  await tap(getPicture());
  await wait(600);
  expect(onToggleLove).toHaveBeenCalledExactlyOnceWith(work);
  expect(onZoomStart).not.toHaveBeenCalled();

  await tap(getPicture());
  await wait(600);
  expect(onZoomStart).toHaveBeenCalledTimes(1);
  expect(isPressable('Share')).toBe(false);
  await tap(getPicture());
  await wait(600);
  expect(onZoomEnd).toHaveBeenCalledTimes(1);
  expect(isPressable('Share')).toBe(true);
});

test('each control reports its own action with the work', async () => {
  const { work, ...actions } = await showWork();
  const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
  press('Love, 1.2k');
  press('Comments, 1'); // the caption counts
  press('Share');
  press('In red');
  press('Show credits');
  expect(actions.onToggleLove.mock.calls).toEqual([[work]]);
  expect(actions.onShowComments.mock.calls).toEqual([[work], [work]]);
  expect(actions.onShare.mock.calls).toEqual([[work]]);
  expect(actions.onShowCredits.mock.calls).toEqual([[work]]);
});

test.each([
  { what: 'a work that is not looked at', props: { focused: false }, work: {}, reads: null },
  { what: 'a deleted work', props: {}, work: { deletedDate: 5 }, reads: 'Removed' },
  { what: 'a hidden work', props: { collectionId: 'removed-from-portfolio/ana' }, work: {}, reads: 'Hidden' },
  { what: 'a covered work', props: {}, work: { hasSensitiveContent: true }, reads: 'Sensitive Content' },
  { what: 'a blocked work', props: {}, work: { blockStatus: 'blockedByOther' as const }, reads: 'Blocked' },
])('$what takes no love', async ({ props, work, reads }) => {
  await showWork(work, props);
  if (reads) expect(screen.getByText(reads)).toBeTruthy();
  expect(isPressable('Love, 1.2k')).toBe(false);
  const isPictureShown = screen.queryByAltText(/Photo/) !== null;
  expect(isPictureShown).toBe(!work.hasSensitiveContent && !work.blockStatus);
});

test('a revealed picture takes no taps', async () => {
  const { onZoomStart } = await showWork({ id: 5, hasSensitiveContent: true });
  fireEvent.click(screen.getByText('Show'));
  await tap(getPicture());
  await wait(600);
  expect(onZoomStart).not.toHaveBeenCalled();
});

test.each([
  { entry: { editorialCount: 0, postCount: 3 }, dots: 3 },
  { entry: { editorialCount: 8 }, dots: 5 },
  { entry: { postCount: 1 }, dots: 0 },
  { entry: null, dots: 0 },
])('$entry shows $dots dots', async ({ entry, dots }) => {
  await showWork({}, { collectionEntry: entry });
  const all = [...document.querySelectorAll<HTMLElement>('*')];
  expect(all.filter((view) => getComputedStyle(view).width === '6px')).toHaveLength(dots);
});

test('a picture that lost the focus while it loaded shows all the same', async () => {
  const { change } = await showWork({}, { fadeOnLoad: true, placeholderSize: 'verySmall' });
  const getOpacity = () => getPicture().closest<HTMLElement>('[style*="opacity"]')?.style.opacity;
  expect(getOpacity()).toBe('0');
  change({ fadeOnLoad: false, placeholderSize: null });
  await wait(1500);
  expect(getOpacity()).toBe('1');
});

test('on a slow network the picture from the feed stays until the large one is there', async () => {
  await showWork({}, { fadeOnLoad: true, placeholderSize: 'verySmall' });
  const getFeedPicture = () => document.querySelector('img[src*="500x700"]');
  await wait(5000);
  expect(getFeedPicture()).toBeTruthy();
  fireEvent.load(getPicture());
  await wait(500);
  expect(getFeedPicture()).toBeNull();
});

test.each([
  { when: 'on a press', goOn: () => fireEvent.click(screen.getByRole('button', { name: 'Retry' })) },
  { when: 'when the network is back', goOn: () => fireEvent(window, new Event('online')) },
])('a picture that fails is loaded again $when', async ({ goOn }) => {
  await showWork();
  fireEvent.error(getPicture());
  expect(screen.queryByAltText(/Photo/)).toBeNull();
  goOn();
  expect(getPicture()).toBeTruthy();
});

test('credits stand in a view that fades in from the start: one that joins a running fade may stay faint', async () => {
  const { change } = await showWork({}, { focused: false });
  const fading = [...document.querySelectorAll('[style*="opacity"]')];
  change({ focused: true });
  await wait(500);
  expect(fading).toContain(screen.getByText('In red').closest('[style*="opacity"]'));
});
