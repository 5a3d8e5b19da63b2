import { act, renderHook } from '@testing-library/react';

import type { Attachment } from '@/ui/media/attachments';

import { AppProviders } from '../../../../../test/AppProviders';
import { PretendApi } from '../../../../../test/PretendApi';
import { useEditableAttachmentsState } from './useEditableAttachmentsState';

const file = (id: number) => ({ id, uuid: `file-${id}` }) as Attachment;

test('files that others add or take away meanwhile come and go, and what was removed here stays out', async () => {
  const { result, rerender } = renderHook(
    (attachments: readonly Attachment[]) => useEditableAttachmentsState({ attachments }),
    {
      wrapper: ({ children }) => <AppProviders apiClient={new PretendApi()}>{children}</AppProviders>,
      initialProps: [file(1), file(2)],
    },
  );
  const getIds = () => result.current.existingAttachments.map(({ id }) => id);

  act(() => result.current.onRemoveAttachment(file(1)));
  rerender([file(1), file(2), file(3)]);
  expect(getIds()).toEqual([2, 3]);
  rerender([file(1), file(3)]);
  expect(getIds()).toEqual([3]);
  expect(await result.current.finishFiles()).toEqual({ uploads: [], removedUuids: ['file-1'] });
});
