import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { SignedUploadUrl } from '@/core/api/ApiClient';
import type { PickedFile } from '@/ui/media/pickedFile';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useHeadshotPick } from './useHeadshotPick';

const ADD = 'POST /v2/uploads/profile-headshot';
const CROP = 'POST /v2/crop-profile-headshot';
const BOX = { top: 3, left: 2, width: 50, height: 50 };

const pick = (name: string, type = 'imagePicker') =>
  ({
    type,
    name,
    data: { type: 'image', width: 300, height: 400, uri: name },
    blob: new Blob(),
  }) as PickedFile;

type Hook = ReturnType<typeof useHeadshotPick>;

interface Upload {
  readonly finish: (uuid: string) => void;
  readonly fail: () => void;
  readonly abort: () => void;
}

function render() {
  const uploads: Upload[] = [];
  const apiClient = new PretendApi().on(CROP, {});
  vi.spyOn(apiClient, 'signedUpload').mockImplementation(() => {
    let resolve!: (target: SignedUploadUrl | null) => void;
    let reject!: (error: Error) => void;
    const response = new Promise<SignedUploadUrl | null>((...ends) => ([resolve, reject] = ends));
    uploads.push({
      finish: (uuid) => {
        apiClient.on(ADD, { headshot: [{ work: { id: `work of ${uuid}` } }] });
        resolve({ uuid, url: '', extension: 'jpg' });
      },
      fail: () => reject(new Error('offline')),
      abort: vi.fn(() => resolve(null)),
    });
    return { response, abort: uploads.at(-1)!.abort };
  });
  const onComplete = vi.fn();
  const { result } = renderHook(() => useHeadshotPick({ profile: ana, onComplete }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
  result.current.modalRef.current = { close: () => result.current.forgetImage() };
  return { apiClient, uploads, onComplete, getHook: () => result.current };
}

test('a part that is chosen early waits for its own picture, not for the one before', async () => {
  const { apiClient, uploads, onComplete, getHook } = render();
  await act(async () => void getHook().choose(pick('a')));
  await act(async () => void getHook().choose(pick('b')));
  await act(async () => void getHook().crop(BOX));
  expect(getHook()).toMatchObject({ isCropping: true, image: { src: 'b', width: 300 } });

  await act(async () => uploads[0]!.finish('a'));
  expect(apiClient.received(CROP)).toEqual([]);
  await act(async () => uploads[1]!.finish('b'));
  expect(apiClient.received(CROP)).toEqual([{ profileId: 7, workId: 'work of b', x: 2, y: 3, size: 50 }]);
  expect(getHook().image).toBeNull();
  expect(onComplete).toHaveBeenCalledOnce();
});

test('what goes wrong is told, and forgotten once a picture arrives', async () => {
  const { apiClient, uploads, onComplete, getHook } = render();
  await act(async () => void getHook().choose(pick('a.pdf', 'documentPicker')));
  expect(getHook()).toMatchObject({ image: null, error: { name: 'InvariantError' } });

  await act(async () => void getHook().choose(pick('a')));
  expect(getHook().error).toBeNull();
  await act(async () => uploads[0]!.fail());
  expect(getHook()).toMatchObject({ image: null, error: { message: 'offline' } });

  apiClient.on(CROP, new Error('refused'));
  await act(async () => void getHook().choose(pick('b')));
  await act(async () => uploads[1]!.finish('b'));
  expect(getHook().error).toBeNull();
  await act(async () => void getHook().crop(BOX));
  expect(getHook()).toMatchObject({ image: null, error: { message: 'refused' } });
  expect(onComplete).toHaveBeenCalledOnce(); // the picture itself has arrived
});

test.each([
  { who: 'cancels while the picture is on its way', go: (hook: Hook) => void hook.crop(BOX) },
  { who: 'cancels once it has arrived', go: (_hook: Hook, upload: Upload) => upload.finish('a') },
])('who $who keeps the last headshot', async ({ go }) => {
  const { apiClient, uploads, onComplete, getHook } = render();
  await act(async () => void getHook().choose(pick('a')));
  await act(async () => go(getHook(), uploads[0]!));
  await act(async () => getHook().cancel());
  expect(uploads[0]!.abort).toHaveBeenCalled();
  expect(getHook()).toMatchObject({ image: null, error: null });
  expect(apiClient.requests).toEqual([]);
  expect(onComplete).not.toHaveBeenCalled();
});
