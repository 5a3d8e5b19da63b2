import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Pressable } from 'react-native';

import * as picker from '@/platform/picker';
import { Text } from '@/ui/theme/Text';

import { renderInApp } from '../../../test/renderInApp';
import { getAcceptedMimeTypes, getMediaKind } from './filePicking';
import { FileSelectTrigger } from './FileSelectTrigger';

vi.mock('@/platform/picker');
vi.mock('@/platform/images', async (load) => ({
  ...(await load<object>()),
  getImageSize: async (uri: string) => {
    if (uri.endsWith('.tif')) throw new Error('unknown image format');
    return { width: 30, height: 40 };
  },
}));

const photo = { type: 'image', uri: 'file:///cache/dawn.jpg', width: 3, height: 4 } as const;
const pickMedia = vi.mocked(picker.pickMedia);
const pickFiles = vi.mocked(picker.pickFiles);
const takeOne = vi.mocked(picker.takeOne);

beforeEach(() => {
  vi.mocked(picker.readBlob).mockResolvedValue(new Blob(['x']));
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.resetAllMocks();
});

type Props = Omit<Parameters<typeof FileSelectTrigger>[0], 'children' | 'onSelect' | 'subject'>;

async function open(props: Props, ...presses: string[]) {
  const onSelect = vi.fn();
  renderInApp(
    <FileSelectTrigger {...props} onSelect={onSelect} subject="photos">
      {(start, busy) => (
        <Pressable accessibilityRole="button" onPress={start}>
          <Text>{busy ? 'Busy' : 'Add'}</Text>
        </Pressable>
      )}
    </FileSelectTrigger>,
  );
  for (const name of ['Add', ...presses]) fireEvent.click(await screen.findByText(name));
  await act(async () => {
    await new Promise((done) => setTimeout(done, 20));
  });
  return onSelect;
}

test('without a choice of sources the library opens at once', async () => {
  pickMedia.mockResolvedValue([photo]);
  const onSelect = await open({ accept: 'image/*', multiple: true });
  expect(pickMedia).toHaveBeenCalledWith({ kind: 'image', multiple: true });
  expect(onSelect).toHaveBeenCalledWith([
    {
      type: 'imagePicker',
      name: 'dawn.jpg',
      data: { type: 'image', uri: photo.uri, width: 3, height: 4 },
      blob: expect.any(Blob),
    },
  ]);
});

test('only films: the camera records one, and nothing else is taken', async () => {
  vi.mocked(picker.askCamera).mockResolvedValue(true);
  takeOne.mockResolvedValue([photo]);
  const onSelect = await open({ accept: 'video/*', allowCameraCapture: true }, 'Record Video');
  expect(takeOne).toHaveBeenCalledWith('video');
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(onSelect).not.toHaveBeenCalled();
});

test('a member who refuses the camera learns where to allow it', async () => {
  vi.mocked(picker.askCamera).mockResolvedValue(false);
  const onSelect = await open({ allowCameraCapture: true }, 'Take Photo');
  expect(await screen.findByText('Camera Permission Required')).toBeTruthy();
  expect([takeOne.mock.calls, onSelect.mock.calls]).toEqual([[], []]);
});

test('any files come from the file picker, pictures with their size', async () => {
  pickFiles.mockResolvedValue([
    { name: 'contract.pdf', uri: 'file:///1', mimeType: 'application/pdf' },
    { name: 'dawn.png', uri: 'file:///2', mimeType: 'image/png' },
    { name: 'scan.tif', uri: 'file:///3.tif', mimeType: 'image/tiff' },
  ]);
  const onSelect = await open({ acceptAll: true, allowFilePicker: true }, 'Choose from Files');
  expect(onSelect.mock.calls[0]![0]).toMatchObject([
    { type: 'documentPicker', name: 'contract.pdf', data: { type: 'application/pdf' } },
    { type: 'imagePicker', name: 'dawn.png', data: { type: 'image', width: 30, height: 40 } },
    { type: 'documentPicker', name: 'scan.tif', data: { type: 'image/tiff' } },
  ]);
});

test('a file that cannot be read is told of, and takes nothing from the others', async () => {
  pickMedia.mockResolvedValue([{ ...photo, uri: 'file:///cache/gone.jpg' }, photo]);
  vi.mocked(picker.readBlob).mockImplementation(async (uri) => {
    if (uri.includes('gone')) throw new Error('Unable to read the file');
    return new Blob(['x']);
  });
  const onSelect = await open({ multiple: true });
  expect(onSelect.mock.calls).toMatchObject([[[{ name: 'dawn.jpg' }]]]);
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
});

test('one file of the wrong kind spoils the whole choice; thinking better of it says nothing', async () => {
  pickFiles.mockResolvedValueOnce([
    { name: 'dawn.png', uri: 'file:///2', mimeType: 'image/png' },
    { name: 'contract.pdf', uri: 'file:///1', mimeType: 'application/pdf' },
  ]);
  const onSelect = await open({ accept: 'image/*', allowFilePicker: true }, 'Choose from Files');
  await screen.findByText('Something went wrong');

  pickMedia.mockResolvedValue(null);
  fireEvent.click(screen.getByText('Add'));
  fireEvent.click(await screen.findByText('Choose from Photo Library'));
  await waitFor(() => expect(pickMedia).toHaveBeenCalled());
  expect(onSelect).not.toHaveBeenCalled();
});

test.each([
  [undefined, 'all', ['*/*']],
  ['.jpg,.png, image/jpeg,image/png', 'image', ['image/jpeg', 'image/png']],
  ['video/*', 'video', ['video/*']],
  ['image/*,video/*', 'all', ['image/*', 'video/*']],
  ['.pdf', 'all', ['*/*']],
])('accept="%s" means %s', (accept, kind, mimeTypes) => {
  expect([getMediaKind(accept), getAcceptedMimeTypes(accept)]).toEqual([kind, mimeTypes]);
});
