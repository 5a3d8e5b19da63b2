import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';
import * as clipboard from '@/platform/clipboard';

import { wait } from '../../../test/drag';
import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { ContentShareModal } from './ContentShareModal';
import { SendToList } from './SendToList';

const content = {
  contentType: 'work',
  contentSlug: 'dawn',
  contentTitle: 'Dawn',
  contentUrl: 'https://pelgra.test/works/dawn',
  isPrivateContent: false,
} as const;

test('who speaks for a magazine chooses whose invitation the link is', async () => {
  const copy = vi.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  const vela: Profile = { ...ana, id: 21, slug: 'vela', fullName: 'Vela' };
  const session = {
    ...createSession(),
    detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] },
  };
  renderInApp(<ContentShareModal {...content} onClose={() => {}} showProfileSearch={false} />, {
    apiClient: new PretendApi().on('POST /v2/content-share', {}),
    session,
  });

  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Ana Prado' })));
  fireEvent.click(await screen.findByRole('button', { name: 'Vela' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Copy Link' }));
  await waitFor(() => expect(copy).toHaveBeenCalledWith('https://pelgra.test/works/dawn?r=21'));
});

test('"Done" waits for a link on its way, and stays where it didn’t arrive', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const sending = createDelayedAnswer();
  const mara: Profile = { ...ana, id: 8, slug: 'mara', fullName: 'Mara Lind' };
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/recent-collaborators', {
      boolean: [true],
      collaborator: [{ profile: mara, count: 1 }],
    })
    .on('POST /v2/profiles/mara/message', sending.answer);
  const onClose = vi.fn();
  renderInApp(<ContentShareModal {...content} onClose={onClose} />, { apiClient });
  const press = async (name: string) => {
    await wait(1000);
    fireEvent.click(screen.getByRole('button', { name }));
    await wait(1000);
  };

  await press('Send Mara Lind');
  await press('Done');
  expect(onClose).not.toHaveBeenCalled();
  sending.reject(new Error('No'));
  await wait(1000);
  expect(screen.getByText('Failed')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  await press('Done');
  expect(onClose).toHaveBeenCalled();
});

test('a link can be sent to whoever a message reaches', async () => {
  const mara: Profile = { ...ana, id: 8, slug: 'mara', fullName: 'Mara Lind' };
  const people: readonly Profile[] = [
    { ...mara, slug: 'bo', fullName: 'Bo Lind', blockStatus: 'blockedByViewer' },
    { ...mara, slug: 'ida', fullName: 'Ida Moe', blockStatus: 'blockedByOther' },
    { ...mara, slug: 'noa', fullName: 'Noa Lind', locked: true },
    mara,
  ];
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/recent-collaborators', {
    boolean: [true],
    collaborator: people.map((profile) => ({ profile, count: 1 })),
  });
  renderInApp(<SendToList content={content} />, { apiClient });
  await screen.findByRole('button', { name: 'Send Mara Lind' });
  expect(screen.getAllByRole('button', { name: /^Send/ })).toHaveLength(1);
});
