import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { moss } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AgencyRosterAddTalentModal } from './AgencyRosterAddTalentModal';

test('an agency adds somebody who has no profile yet', async () => {
  const CREATE = 'POST /v2/unclaimed-profiles';
  const noa = { ...ana, id: 99, fullName: 'Noa Lind', securityLevel: 0 };
  const apiClient = new PretendApi()
    .on('GET /v2/profile-search/by-name', { profile: [] })
    .on('GET /v2/specialties/approved', { specialty: [] })
    .on(CREATE, new Error('offline'));
  const onAdd = vi.fn(async () => {});
  const onClose = vi.fn();
  const submit = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Add' })));
  const writeName = async () => {
    renderInApp(<AgencyRosterAddTalentModal agency={moss} onAdd={onAdd} onClose={onClose} />, { apiClient });
    const search = screen.getByRole('textbox');
    fireEvent.focus(search);
    fireEvent.change(search, { target: { value: 'noa lind' } });
    fireEvent.click(await screen.findByText(/Noa Lind/, {}, { timeout: 3000 }));
  };

  await writeName();
  // Her role is still to be answered.
  await act(async () => void fireEvent.keyDown(screen.getByPlaceholderText('@'), { key: 'Enter' }));
  expect(apiClient.received(CREATE)).toEqual([]);
  fireEvent.click(screen.getByRole('radio', { name: /^Other\b/ }));
  await submit(); // nobody's role is "Other"
  expect(apiClient.received(CREATE)).toEqual([]);

  fireEvent.click(screen.getByRole('radio', { name: /^Hair Stylist\b/ }));
  await submit();
  expect(await screen.findByText(/went wrong/i)).toBeTruthy();
  expect(onAdd).not.toHaveBeenCalled();

  apiClient.on(CREATE, { profile: [noa] });
  onAdd.mockRejectedValueOnce(new Error('The roster is full'));
  await submit();
  expect(await screen.findByText('The roster is full')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();

  await submit();
  expect(apiClient.received(CREATE)).toHaveLength(2); // the one that failed, and the one that made her
  expect(apiClient.received(CREATE).at(-1)).toEqual({
    fullName: 'Noa Lind',
    instagramUrl: '',
    defaultSpecialtyName: 'Hair Stylist',
    addedForProfileId: moss.id,
  });
  expect(onAdd).toHaveBeenCalledWith(noa);
  await waitFor(() => expect(onClose).toHaveBeenCalled());

  cleanup();
  await writeName(); // another one
  fireEvent.click(screen.getByRole('radio', { name: /^Hair Stylist\b/ }));
  await submit();
  expect(apiClient.received(CREATE)).toHaveLength(3);
});

test('"Add" below the name of somebody new asks for the rest, and adds nobody yet', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/profile-search/by-name', { profile: [] })
    .on('GET /v2/specialties/approved', { specialty: [] });
  const onClose = vi.fn();
  renderInApp(<AgencyRosterAddTalentModal agency={moss} onAdd={vi.fn()} onClose={onClose} />, { apiClient });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'noa lind' } });
  fireEvent.click(screen.getByRole('button', { name: 'Add' }));

  await screen.findByDisplayValue('Noa Lind');
  await act(() => new Promise((resolve) => setTimeout(resolve, 500))); // a sheet takes a moment to go
  expect(onClose).not.toHaveBeenCalled();
});
