import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { setValue } from '@/core/storage/storage';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { EMPTY_TEMP_ADD_BUSINESS_DATA as EMPTY, isTempAddBusinessDataValid } from './tempAddBusinessData';
import { useTempAddBusinessData } from './useTempAddBusinessData';

const session = createSession();
const KEY = `pelgraAddProfileWizardTempBusinessData_${session.profile.id}`;

const render = () =>
  renderHook(() => useTempAddBusinessData(), {
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <AppProviders apiClient={new PretendApi()} session={session}>
        {children}
      </AppProviders>
    ),
  }).result;

test('answers outlive the wizard, also those given before the stored ones were read', async () => {
  await setValue(KEY, { fullName: 'Vela', title: 'Editor' });
  const draft = render();
  await act(() =>
    Promise.all([
      draft.current.setData({ organizationAccountType: 'publisher' }),
      draft.current.setData({ title: 'Owner' }),
    ]),
  );
  const later = render();
  await waitFor(() => expect(later.current.isLoaded).toBe(true));
  expect(later.current.data).toEqual({
    ...EMPTY,
    fullName: 'Vela',
    title: 'Owner',
    organizationAccountType: 'publisher',
  });

  await act(() => later.current.clearData('vela'));
  await act(() => draft.current.setData({ title: 'Founder' })); // an earlier step, which has not seen that
  expect(draft.current.data).toEqual({ ...EMPTY, addedSlug: 'vela', title: 'Founder' });
});

test.each([
  { data: { fullName: 'Vela', defaultSpecialtyName: 'Agency' }, isValid: true },
  { data: { fullName: '', defaultSpecialtyName: 'Agency' }, isValid: false },
])('an organisation can be made of $data: $isValid', ({ data, isValid }) => {
  expect(isTempAddBusinessDataValid({ ...EMPTY, organizationAccountType: 'agency', ...data })).toBe(isValid);
});
