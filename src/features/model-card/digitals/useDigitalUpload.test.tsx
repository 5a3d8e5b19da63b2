import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import * as feedback from '@/ui/dialogs/showActionFeedback';
import type { PickedFile } from '@/ui/media/pickedFile';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { useDigitalUpload } from './useDigitalUpload';

const photo: PickedFile = {
  type: 'imagePicker',
  name: 'front.jpg',
  data: { type: 'image', width: 1200, height: 1600, uri: 'file:///front.jpg' },
  blob: new Blob(['x']),
};

afterEach(() => vi.restoreAllMocks());

test.each([
  { what: 'it', times: 1 },
  { what: 'none that they gave up', isGivenUp: true, times: 0 },
  { what: 'none once they have logged out', hasLeft: true, times: 0 },
])(
  'who has closed the digitals before an upload failed hears of $what',
  async ({ isGivenUp, hasLeft, times }) => {
    const tell = vi.spyOn(feedback, 'showActionFeedback');
    const signing = createDelayedAnswer();
    const apiClient = new PretendApi().on('POST /v2/uploads/sign-upload-url', signing.answer);
    const { result, unmount } = renderHook(() => useDigitalUpload('headshot', async () => null), {
      wrapper: ({ children }: { readonly children: ReactNode }) => (
        <AppProviders apiClient={apiClient} session={createSession()}>
          {children}
        </AppProviders>
      ),
    });
    await act(async () => result.current.add(photo));
    if (isGivenUp) act(() => result.current.reset());
    unmount();
    if (hasLeft) apiClient.dropOpenRequests();
    await act(async () => signing.reject(new Error('Offline')));
    expect(tell).toHaveBeenCalledTimes(times);
  },
);
