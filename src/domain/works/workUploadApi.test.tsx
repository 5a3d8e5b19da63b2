import type { PickedFile } from '@/ui/media/pickedFile';

import { PretendApi } from '../../../test/PretendApi';
import { getMatchingWorkFromFile, uploadWorkFromFile, uploadWorkFromUrl } from './workUploadApi';

const createFile = (content: BlobPart): PickedFile => ({
  type: 'documentPicker',
  name: 'dawn.jpg',
  data: { type: 'image/jpeg', uri: 'file:///dawn.jpg' },
  blob: new Blob([content]),
});
const target = { url: 'https://x.test/u1', uuid: 'u1', extension: 'jpg' };
const owner = { forProfileSlug: 'ana', isPrivate: true, copyrightHolder: false };
const register = 'POST /v2/uploads/portfolio-signed';

function createApi(uploaded: typeof target | null) {
  const apiClient = new PretendApi().on(register, { workWithSecurityInfo: [{ canView: true }] });
  vi.spyOn(apiClient, 'signedUpload').mockReturnValue({
    response: Promise.resolve(uploaded),
    abort: vi.fn(),
  });
  return apiClient;
}

test('a file that was sent becomes a work', async () => {
  const apiClient = createApi(target);
  const { workPromise } = uploadWorkFromFile(apiClient, { ...owner, file: createFile('x') });
  expect(await workPromise).toEqual({ canView: true });
  expect(apiClient.received(register)).toEqual([
    {
      profileSlug: 'ana',
      uuid: 'u1',
      extension: 'jpg',
      isPrivate: true,
      copyrightHolder: false,
      filename: 'dawn.jpg',
    },
  ]);
});

test('an upload that was stopped becomes none', async () => {
  const apiClient = createApi(null);
  const { workPromise } = uploadWorkFromFile(apiClient, { ...owner, file: createFile('x') });
  await expect(workPromise).rejects.toThrow('No data in work response');
  expect(apiClient.requests).toEqual([]);
});

test('an answer without the work is a failure', async () => {
  const apiClient = new PretendApi().on('POST /v2/uploads/portfolio-url', {});
  const source = { sourceUrl: 'https://x.test/a.jpg', filename: 'a.jpg', uploadMethod: 'dropbox' } as const;
  await expect(uploadWorkFromUrl(apiClient, { ...owner, ...source })).rejects.toThrow(
    'Missing work with security info',
  );
});

test('a known file is found by its content; one without a checksum counts as new', async () => {
  const path = 'POST /v2/matching-work';
  const apiClient = new PretendApi().on(path, {});
  expect(await getMatchingWorkFromFile(apiClient, createFile('123456789'))).toBeNull();
  expect(apiClient.received(path)).toEqual([{ crc32: '3421780262', size: 9 }]);

  const logged = vi.spyOn(console, 'error').mockReturnValue();
  const unreadable = { ...createFile('x'), blob: { size: 1 } as Blob };
  expect(await getMatchingWorkFromFile(apiClient, unreadable)).toBeNull();
  expect(apiClient.requests).toHaveLength(1);
  expect(logged).toHaveBeenCalledWith('Failed CRC32 check', expect.anything());
  logged.mockRestore();
});
