import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { SignedUploadUrl } from '@/core/api/ApiClient';
import { setUnsentOwner } from '@/core/storage/unsent';
import * as picker from '@/platform/picker';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import type { PickedFile } from './pickedFile';
import { useAttachmentUploader } from './useAttachmentUploader';

const info = (uuid: string): SignedUploadUrl => ({ uuid, url: `https://x.test/${uuid}`, extension: 'jpg' });
const pick = (name: string): PickedFile => ({
  type: 'imagePicker',
  name,
  data: { type: 'image', width: 30, height: 40, uri: `file:///${name}` },
  blob: new Blob(['x']),
});

function render(unsentAs?: string) {
  const uploads: {
    resolve: (target: SignedUploadUrl | null) => void;
    reject: (error: unknown) => void;
    abort: () => void;
  }[] = [];
  const apiClient = new PretendApi();
  vi.spyOn(apiClient, 'signedUpload').mockImplementation(() => {
    const abort = vi.fn();
    const response = new Promise<SignedUploadUrl | null>((resolve, reject) => {
      uploads.push({ resolve, reject, abort });
    });
    return { response, abort };
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={apiClient} session={createSession()}>
      {children}
    </AppProviders>
  );
  const { result, unmount } = renderHook(() => useAttachmentUploader(unsentAs), { wrapper });
  return { uploads, unmount, getItems: () => result.current.attachmentItems, getHook: () => result.current };
}

test('files show at once, and each tells how its upload ended', async () => {
  const { uploads, getItems, getHook } = render();
  await act(async () => void getHook().onAddAttachments([pick('a.jpg'), pick('b.pdf')], 'modelDigital'));
  const [a, b] = getItems();
  expect(a).toMatchObject({
    attachment: { filename: 'a.jpg', extension: 'jpg', purpose: 'modelDigital', filesize: 1 },
    previewImage: { url: 'file:///a.jpg', width: 30, height: 40 },
    imageLoading: false,
    uploadInfo: null,
  });
  expect(b).toMatchObject({ previewImage: null, imageLoading: false });
  expect(b!.attachment.id).toBe(a!.attachment.id - 1);

  await act(async () => {
    uploads[1]!.reject('refused');
    uploads[0]!.resolve(info('u1'));
  });
  expect(getItems()).toMatchObject([
    { uploadInfo: info('u1'), error: null },
    { uploadInfo: null, error: new Error('refused') },
  ]);
});

test('a removed file stays away, whatever its upload says later', async () => {
  const { uploads, getItems, getHook } = render();
  await act(async () => void getHook().onAddAttachments([pick('a.jpg'), pick('b.jpg')]));
  await act(async () => void getHook().onAddAttachments([pick('c.jpg')]));
  act(() => getHook().onRemoveAttachmentItem(getItems()[0]!));
  expect(uploads[0]!.abort).toHaveBeenCalled();

  await act(async () => uploads.forEach(({ resolve }, index) => resolve(info(`u${index}`))));
  expect(getItems().map(({ uploadInfo }) => uploadInfo?.uuid)).toEqual(['u1', 'u2']);
});

test('a reset stops what still runs', async () => {
  const { uploads, getItems, getHook } = render();
  await act(async () => void getHook().onAddAttachments([pick('a.jpg'), pick('b.jpg')]));
  await act(async () => uploads[0]!.resolve(info('u0')));
  act(() => getHook().onResetAttachmentItems());
  expect(getItems()).toEqual([]);
  expect(uploads.map(({ abort }) => vi.mocked(abort).mock.calls.length)).toEqual([0, 1]);
});

test('files under a name wait for their member, also when the phone ends the app', async () => {
  const first = render('chat/1/files');
  await act(async () => void first.getHook().onAddAttachments([pick('a.jpg'), pick('b.jpg'), pick('c.pdf')]));
  first.unmount();
  await act(async () => first.uploads[0]!.resolve(info('u0')));
  const names = ['a.jpg', 'b.jpg', 'c.pdf'];
  const back = render('chat/1/files');
  expect(back.getItems().map(({ attachment }) => attachment.filename)).toEqual(names);
  expect([back.getItems()[0]!.uploadInfo, back.uploads]).toEqual([info('u0'), []]);
  back.unmount();

  // Nothing is left in memory, and the phone has cleared two of the files away.
  setUnsentOwner(null);
  vi.spyOn(picker, 'readBlob').mockImplementation(async (uri) => {
    if (!uri.endsWith('b.jpg')) throw new Error('gone');
    return new Blob(['x']);
  });
  const next = render('chat/1/files');
  await act(async () => {});
  expect(next.getItems().map(({ attachment }) => attachment.filename)).toEqual(names);
  expect(next.uploads).toHaveLength(1);
  await act(async () => next.uploads[0]!.resolve(info('u1')));
  expect(next.getItems()).toMatchObject([
    { uploadInfo: { uuid: 'u0' }, previewImage: null },
    { uploadInfo: { uuid: 'u1' }, error: null },
    { uploadInfo: null, error: new Error('The file is gone') },
  ]);
  await act(async () => next.getHook().retryAttachments());
  expect([next.uploads.length, next.getItems()[2]!.error]).toEqual([1, new Error('The file is gone')]);
  act(() => next.getHook().onResetAttachmentItems());
});
