import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ContextType } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { noteChange } from '@/core/requests/changes';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import type { ProfileAdminNote } from '@/domain/profile/staffProfileApi';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { getNotesThing } from './addNoteOnce';
import { ProfileAdminNotes } from './ProfileAdminNotes';

const LIST = 'GET /v2/admin/profile-admin-notes/profile/ben';
const ADD = 'POST /v2/admin/profile-admin-notes';
const HOUR = 3_600_000;

const createNote = (id: number, changes: Partial<ProfileAdminNote> = {}): ProfileAdminNote => ({
  id,
  note: `Note ${id}`,
  createdByProfile: { id: 90, fullName: 'Noor' },
  dateCreated: id,
  dateUpdated: id,
  ...changes,
});

function show(apiClient: PretendApi, initialNotes?: readonly ProfileAdminNote[]) {
  const screenAbove = { addListener: () => () => {}, isFocused: () => true, getParent() {}, setOptions() {} };
  const navigation = screenAbove as unknown as ContextType<typeof NavigationContext>;
  const draw = (notes: typeof initialNotes) => (
    <NavigationContext value={navigation}>
      <ProfileAdminNotes notes={notes} profile={{ slug: 'ben' }} />
    </NavigationContext>
  );
  const { rerender } = renderInApp(draw(initialNotes), { apiClient });
  return (notes: typeof initialNotes) => rerender(draw(notes));
}
const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!));
const write = (text: string) =>
  fireEvent.change(screen.getByPlaceholderText('What should the team know?'), { target: { value: text } });

test('a note that could not be saved stays in its form, and goes out as it was typed', async () => {
  const apiClient = new PretendApi().on(LIST, { profileAdminNote: [] }).on(ADD, new Error('down'));
  show(apiClient, []);
  await press('Add note');
  write('  Wants a call back');
  await press('Submit');
  expect(screen.getByPlaceholderText('What should the team know?')).toHaveProperty(
    'value',
    '  Wants a call back',
  );
  expect(screen.getByRole('alert')).toBeTruthy();

  apiClient.on(ADD, {}).on(LIST, { profileAdminNote: [createNote(1, { note: 'Wants a call back' })] });
  await press('Submit');
  expect(apiClient.received(ADD).at(-1)).toEqual({ profileSlug: 'ben', note: '  Wants a call back' });
  await screen.findByText('Wants a call back');
});

test('a note whose answer got lost is not sent again', async () => {
  setUnsentOwner(ana.id);
  onTestFinished(() => dropAllUnsentOf(ana.id));
  const older = createNote(1, { note: 'Called', createdByProfile: ana });
  const apiClient = new PretendApi()
    .on(LIST, { profileAdminNote: [older] })
    .on(ADD, new ApiError(undefined, undefined, { url: '' }));
  show(apiClient, [older]);
  await press('Add note');
  write('Called');
  await press('Submit');
  apiClient.on(LIST, { profileAdminNote: [older, { ...older, id: 2, dateCreated: 2 }] });
  await press('Submit');
  expect(await screen.findAllByText('Called')).toHaveLength(2);
  expect(apiClient.received(ADD)).toHaveLength(1);
});

test('notes that are given are not asked for; a blank one is none', async () => {
  const apiClient = new PretendApi();
  show(apiClient, [createNote(1), createNote(3), createNote(2, { dateUpdated: Date.now() - 3 * HOUR })]);
  expect(screen.getAllByText(/^Note/).map(({ textContent }) => textContent)).toEqual([
    'Note 3',
    'Note 2',
    'Note 1',
  ]);
  expect(screen.getAllByText(/edited/).map(({ textContent }) => textContent)).toEqual([' · edited 3h ago']);

  await press('Add note');
  write('   ');
  await press('Submit');
  expect(apiClient.requests).toEqual([]);
});

test('what a colleague wrote comes with the next look at the profile', async () => {
  const own = createNote(1, { createdByProfile: ana });
  const showAgain = show(new PretendApi(), [own]);
  await press('Add note');
  write('Half a thought');
  await act(async () => showAgain([own, createNote(2)]));
  expect(screen.getAllByText(/^Note/).map(({ textContent }) => textContent)).toEqual(['Note 2', 'Note 1']);
  expect(screen.getByDisplayValue('Half a thought')).toBeTruthy();
});

test('only their own note can staff remove; what failed can be tried again', async () => {
  const apiClient = new PretendApi().on(LIST, new Error('down'));
  show(apiClient);
  await screen.findByRole('alert');
  const own = createNote(2, { createdByProfile: ana });
  apiClient.on(LIST, { profileAdminNote: [createNote(1), own] });
  await press('Retry');
  expect(screen.getAllByRole('button', { name: 'Remove' })).toHaveLength(1);

  const remove = async () => {
    await press('Remove');
    await screen.findByText('Remove note?');
    await press('Remove');
  };
  await remove();
  await screen.findByRole('alert');
  expect(screen.getByText('Note 2')).toBeTruthy(); // the notes stay below

  apiClient.on('DELETE /v2/admin/profile-admin-notes/delete/2', {});
  await remove();
  await waitFor(() => expect(screen.queryByText('Note 2')).toBeNull());
  expect(screen.getByText('Note 1')).toBeTruthy();
});

test('a note that is removed goes, though the list was read anew while the question stood there', async () => {
  const own = createNote(1, { createdByProfile: ana });
  const apiClient = new PretendApi()
    .on(LIST, { profileAdminNote: [own] })
    .on('DELETE /v2/admin/profile-admin-notes/delete/1', {});
  show(apiClient);
  await screen.findByText('Note 1');
  await press('Remove');
  await screen.findByText('Remove note?');
  act(() => noteChange(getNotesThing('ben')));
  await waitFor(() => expect(apiClient.asked(LIST)).toHaveLength(2));
  await press('Remove');
  await waitFor(() => expect(screen.queryByText('Note 1')).toBeNull());
});
