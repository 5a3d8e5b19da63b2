import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { ManagedRep, Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileSwitcher } from './ProfileSwitcher';

const navigate = vi.fn();

const createRep = (id: number, fullName: string, securityLevel = 30): ManagedRep => ({
  id,
  title: 'Editor',
  managedProfile: { ...ana, id, slug: `org-${id}`, fullName, securityLevel, profileType: 'organization' },
});
const reps = [createRep(21, 'Vela'), createRep(22, 'Moss'), createRep(23, 'Kite', 20)];
const getRoute = ({ slug }: Profile) => ({ routeName: 'profile', params: { slug } }) as const;

test.each([
  { name: 'the member first', managedReps: reps, options: ['Ana Prado', 'Moss', 'Vela', 'Kite'] },
  {
    name: 'the member once',
    managedReps: [...reps, { ...createRep(24, ''), managedProfile: ana }],
    options: ['Ana Prado', 'Moss', 'Vela', 'Kite'],
  },
  { name: 'the member alone', managedReps: [], options: ['Ana Prado'] },
])('lists $name', async ({ managedReps, options }) => {
  renderInApp(<ProfileSwitcher managedReps={managedReps} selectedProfile={ana} sessionProfile={ana} />);
  const pill = screen.getByRole('button');
  fireEvent.click(pill);
  await waitFor(() => expect(screen.getAllByRole('button').length).toBeGreaterThan(2));
  const entries = screen.getAllByRole('button').filter((one) => one !== pill && one.textContent);
  expect(entries.map((entry) => entry.getAttribute('aria-label'))).toEqual(options);
});

test('a choice leads to the profile, unless its caller keeps the member here', async () => {
  const onPress = vi.fn();
  renderInApp(
    <ProfileSwitcher
      getRoute={getRoute}
      managedReps={reps}
      onPress={onPress}
      selectedProfile={ana}
      sessionProfile={ana}
    />,
    { router: { navigate } },
  );
  fireEvent.click(screen.getByLabelText('Ana Prado'));
  fireEvent.click(await screen.findByLabelText('Vela'));
  expect(navigate).toHaveBeenCalledWith({ routeName: 'profile', params: { slug: 'org-21' } });
  await waitFor(() => expect(screen.queryByLabelText('Vela')).toBeNull());

  navigate.mockClear();
  onPress.mockImplementation((_profile, event) => event.preventDefault());
  fireEvent.click(screen.getByLabelText('Ana Prado'));
  fireEvent.click(await screen.findByLabelText('Moss'));
  expect(navigate).not.toHaveBeenCalled();
  await waitFor(() => expect(screen.queryByLabelText('Moss')).toBeNull());
});

test('without profiles to manage it is only a name', async () => {
  renderInApp(<ProfileSwitcher selectedProfile={ana} sessionProfile={ana} />);
  await screen.findByText('Ana Prado');
  expect(screen.queryByRole('button')).toBeNull();
});
