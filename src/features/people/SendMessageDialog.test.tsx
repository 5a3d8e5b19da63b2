import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { wait } from '../../../test/drag';
import { ana } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { SendMessageDialog } from './SendMessageDialog';

const SEND = 'POST /v2/profiles/mara/message';
const mara = { ...ana, id: 8, slug: 'mara', fullName: 'Mara Lind' };

async function openDialog(apiClient: PretendApi, body: string | null) {
  vi.useFakeTimers();
  const onSent = vi.fn();
  renderInApp(<SendMessageDialog body={body} onDismiss={vi.fn()} onSent={onSent} to={mara} />, { apiClient });
  await wait(300);
  const send = async () => {
    fireEvent.click(screen.getByRole('button', { name: 'Send' }));
    await wait(0);
  };
  return { onSent, send };
}

test('a message that failed stays as it is and can be sent again', async () => {
  const apiClient = new PretendApi().on(SEND, new Error('offline'));
  const { onSent, send } = await openDialog(apiClient, 'Hi Mara');
  fireEvent.change(screen.getByRole('textbox', { name: 'Message' }), { target: { value: 'Hello Mara ' } });
  await send();
  expect(screen.getByRole('alert')).toBeTruthy();

  apiClient.on(SEND, {});
  await send();
  expect(apiClient.received(SEND)).toEqual([{ body: 'Hello Mara ' }, { body: 'Hello Mara ' }]);
  expect(onSent).toHaveBeenCalledOnce();
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a message that arrived though its answer got lost is not sent again', async () => {
  const BY_SLUG = 'POST /v2/profiles/ana/conversations/by-slug/mara';
  const lost = new ApiError(undefined, undefined, { url: '' });
  const apiClient = new PretendApi().on(SEND, lost).on(BY_SLUG, lost);
  const { onSent, send } = await openDialog(apiClient, 'Hi Mara');
  await send();
  expect(onSent).not.toHaveBeenCalled();

  const latestMessage = { id: 1, body: 'Hi Mara', profileId: ana.id, dateCreated: 1 };
  apiClient.on(BY_SLUG, { conversation: [{ id: 5, participants: [], latestMessage }] });
  await send();
  expect(onSent).toHaveBeenCalledOnce();
  expect(apiClient.received(SEND)).toHaveLength(1);
});

test('an empty message is not sent', async () => {
  const apiClient = new PretendApi();
  const { send } = await openDialog(apiClient, null);
  await send();
  expect(apiClient.received(SEND)).toEqual([]);
});

test('nothing can be added to a message that is on its way', async () => {
  const sending = createDelayedAnswer();
  const apiClient = new PretendApi().on(SEND, sending.answer);
  const { send } = await openDialog(apiClient, 'Hi Mara');
  const takesTouch = (view: Element | null = screen.getByRole('textbox')): boolean => {
    const { pointerEvents } = view ? getComputedStyle(view) : { pointerEvents: 'auto' };
    return pointerEvents ? pointerEvents !== 'none' : takesTouch(view!.parentElement);
  };
  await wait(1000); // a new sheet takes none for a moment
  expect(takesTouch()).toBe(true);
  await send();
  expect(takesTouch()).toBe(false);
  sending.reject(new Error('offline'));
  await wait(0);
  expect(takesTouch()).toBe(true);
});
