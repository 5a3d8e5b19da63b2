import { fireEvent, screen, waitFor } from '@testing-library/react';

import { AppContext } from '@/core/AppContext';

import { PretendApi } from '../../../test/PretendApi';
import { renderInScreen } from '../../../test/renderInScreen';
import { UsernameModal } from './UsernameModal';

test('a new username is saved as a slug; one that is refused stays in the field', async () => {
  const path = 'POST /v2/profiles/ana/update-slug';
  const apiClient = new PretendApi().on(path, new Error('taken'));
  const onClose = vi.fn();
  renderInScreen(
    <AppContext value={{ apiClient, firstRenderRef: { current: false } }}>
      <UsernameModal onClose={onClose} slug="ana" />
    </AppContext>,
  );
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
  expect(apiClient.received(path)).toEqual([{ newSlug: 'ana-lome' }, { newSlug: 'ana-lome' }]);
});
