import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';

import { createStore } from '@/core/store/store';
import type { ProfileModelDigital } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { ModelDigitalsEditorModal } from './ModelDigitalsEditorModal';

vi.mock('@/platform/video', async (load) => ({
  ...(await load<object>()),
  getVideoThumbnail: async () => ({ uri: 'thumb.jpg', width: 1080, height: 1920 }),
  VideoView: () => null,
}));
const film = {
  type: 'imagePicker',
  name: 'walk.mp4',
  data: { type: 'video', width: 0, height: 0, uri: 'file:///walk.mp4' },
  blob: new Blob(['film'], { type: 'video/mp4' }),
};
vi.mock('@/ui/media/FileSelectTrigger', () => ({
  FileSelectTrigger: (props: {
    children: (open: () => void, busy: boolean) => ReactNode;
    onSelect: (files: unknown[]) => void;
  }) => props.children(() => props.onSelect([film]), false),
}));
/** The test DOM has no layout. */
vi.mock('@/ui/controls/MeasureView', () => ({
  MeasureView: ({ children }: { children: (layout: object) => ReactNode }) =>
    children({ width: 300, height: 800 }),
}));

const ADD = 'POST /v2/profiles/ana/add-model-digital';
const REVIEW = 'POST /v2/profiles/ana/submit-for-review';
const walk: ProfileModelDigital = { id: 3, shotType: 'walk_video', dateCreated: 0 };
const detail = { digitals: [] };

function Card({ securityLevel }: { readonly securityLevel: number }) {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen ? (
    <ModelDigitalsEditorModal
      detail={detail}
      mediaType="video"
      onClose={() => setIsOpen(false)}
      profile={{ ...ana, securityLevel }}
      shotTypes={['walk_video']}
    />
  ) : null;
}

const press = (label: string) => act(async () => void fireEvent.click(screen.getByText(label)));

test.each([
  { member: 'who waits for approval', securityLevel: 10, reviews: 1 },
  { member: 'whom staff have approved', securityLevel: 30, reviews: 0 },
])(
  'a film of a member $member arrives after the editor was closed: $reviews reviews',
  async ({ securityLevel, reviews }) => {
    const store = createStore({ profilesBySlug: { ana: { ...ana, detail } } });
    const added = createDelayedAnswer();
    const apiClient = new PretendApi().on(ADD, added.answer).on(REVIEW, {});
    apiClient.on('GET /v2/profiles/ana/model-digitals', { profileModelDigital: [walk] });
    const stored = { url: 'https://uploads/1', uuid: 'u1', extension: 'mp4' };
    const abort = vi.fn();
    vi.spyOn(apiClient, 'signedUpload').mockReturnValue({ response: Promise.resolve(stored), abort });
    renderInApp(<Card securityLevel={securityLevel} />, { apiClient, store });
    await press('Add');
    await waitFor(() => expect(apiClient.received(ADD)).toHaveLength(1));
    expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull(); // the service has the film

    await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Close' })));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    await act(async () => added.resolve({ profileModelDigital: [walk] }));
    await waitFor(() => expect(store.getState().profilesBySlug?.ana?.detail?.digitals).toEqual([walk]));
    expect(apiClient.received(REVIEW)).toHaveLength(reviews);
  },
);

test('"Done" waits for a film, and says when it was not taken', async () => {
  const added = createDelayedAnswer();
  const apiClient = new PretendApi().on(ADD, added.answer);
  const stored = { url: 'https://uploads/1', uuid: 'u1', extension: 'mp4' };
  vi.spyOn(apiClient, 'signedUpload').mockReturnValue({ response: Promise.resolve(stored), abort: vi.fn() });
  renderInApp(<Card securityLevel={30} />, { apiClient });
  await press('Add');
  await press('Done');
  await act(async () => added.reject(new Error('The darkroom is flooded.')));
  expect(await screen.findByText('The darkroom is flooded.')).toBeTruthy();

  await press('Done'); // the member knows
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
