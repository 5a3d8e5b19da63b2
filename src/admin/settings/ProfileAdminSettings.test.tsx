import { act, fireEvent, screen } from '@testing-library/react';

import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { ProfileAdminSettings } from './person/ProfileAdminSettings';

const SETTINGS = 'POST /v2/admin/profiles/ana/settings';
const isSaveOff = () => screen.getByText('Save').closest('[aria-disabled="true"]') !== null;
const save = () => act(async () => void fireEvent.click(screen.getByText('Save')));

vi.mock('@/ui/controls/useUnsavedChangesPrompt', async () => {
  const { useState } = await import('react');
  return { useUnsavedChangesPrompt: useState };
});

test('a failed save keeps what was typed, and can be sent again as it is', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const admin = { muted: false, trustedCurator: false, boost: 1, adminTags: [] };
  const apiClient = new PretendApi()
    .on('GET /v2/admin/profiles/ana', { profile: [{ ...createSession().profile, admin }] })
    .on('GET /v2/admin/profile-admin-notes/profile/ana', { profileAdminNote: [] })
    .on(SETTINGS, new Error('down'));
  const onSave = vi.fn();
  renderInApp(<ProfileAdminSettings onCancel={() => {}} onSave={onSave} session={createSession()} />, {
    apiClient,
  });
  fireEvent.change(await screen.findByPlaceholderText('Boost'), { target: { value: '4' } });
  fireEvent.click(screen.getByRole('checkbox', { name: 'Muted' }));
  await save();
  expect([isSaveOff(), onSave.mock.calls.length]).toEqual([false, 1]);

  apiClient.on(SETTINGS, {});
  await save();
  const sent = expect.objectContaining({ boost: 4, muted: true });
  expect(apiClient.received(SETTINGS)).toEqual([sent, sent]);
  expect(isSaveOff()).toBe(true);
});

test('tags of a colleague stay, and so does their decision until it was seen', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { profile } = createSession({ securityLevel: 20 });
  const admin = { muted: false, trustedCurator: false, boost: 1, adminTags: ['vip', 'old'] };
  const apiClient = new PretendApi()
    .on('GET /v2/admin/profiles/ana', { profile: [{ ...profile, admin }] })
    .on('GET /v2/admin/profile-admin-notes/profile/ana', { profileAdminNote: [] })
    .on(SETTINGS, {});
  const draw = (securityLevel: number) => (
    <ProfileAdminSettings onCancel={() => {}} onSave={() => {}} session={createSession({ securityLevel })} />
  );
  const { rerender } = renderInApp(draw(20), { apiClient });
  fireEvent.change(await screen.findByPlaceholderText('foo, bar, baz'), { target: { value: 'vip, new' } });
  fireEvent.click(screen.getByText('Submitted'));
  fireEvent.click((await screen.findAllByText('Approved')).at(-1)!);

  const changed = { ...profile, securityLevel: 15, admin: { ...admin, adminTags: ['vip', 'old', 'press'] } };
  apiClient.on('GET /v2/admin/profiles/ana', { profile: [changed] });
  await save();
  expect(screen.getByText(/A colleague has decided/)).toBeTruthy();
  expect(apiClient.received(SETTINGS)).toEqual([]);

  rerender(draw(15)); // the page around it reads the profile again
  await save();
  expect(apiClient.received(SETTINGS)).toEqual([{ securityLevel: 30, adminTags: 'vip, press, new' }]);
});
