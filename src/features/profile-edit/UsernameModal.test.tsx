import { fireEvent, screen, waitFor } from '@testing-library/react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { UsernameModal } from './UsernameModal';

function SessionSlug() {
  return useLoggedInSession().profile.slug;
}

test('a new username is saved as a slug, and shows everywhere; one that is refused stays in the field', async () => {
  const path = 'POST /v2/profiles/ana/update-slug';
  const apiClient = new PretendApi().on(path, new Error('taken'));
  const onClose = vi.fn();
  const session = createSession();
  const store = createStore({ ...getEmptyStoreState(), accountsById: { [session.profile.id]: session } });
  const view = (
    <>
      <SessionSlug />
      <UsernameModal onClose={onClose} slug="ana" />
    </>
  );
  renderInApp(view, { apiClient, session, store });
  const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: /\/$/ });
  expect(field.value).toBe('ana');

  fireEvent.change(field, { target: { value: 'Ana Lóme' } });
  save();
  await screen.findByText(/went wrong/i);
  expect(field.value).toBe('ana-lome');

  apiClient.on(path, { profile: [{ slug: 'ana-lome' }] });
  save();
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  screen.getByText('ana-lome');
  expect(apiClient.received(path)).toEqual([{ newSlug: 'ana-lome' }, { newSlug: 'ana-lome' }]);
});
