import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, type ReactNode, useEffect } from 'react';

import { useSessionContext } from '@/core/session/SessionProvider';
import type { Profile } from '@/domain/profile/profile';
import * as lateRoutes from '@/navigation/navigateOnceThere';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { createCredit } from '../../../test/works';
import { CreditFormDialog } from './CreditFormDialog';

const iris: Profile = { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund', defaultSpecialtyName: 'Model' };
const agency: Profile = { ...ana, id: 12, slug: 'vela', fullName: 'Vela', profileType: 'organization' };
const unclaimed = { ...iris, securityLevel: 0, instagramUrl: 'irislund' };

type Props = Partial<ComponentProps<typeof CreditFormDialog>>;

function renderForm(props: Props = {}, beside: ReactNode = null) {
  const onSubmit = vi.fn(async () => null);
  const onAddNewCredit = vi.fn();
  const navigate = vi.fn();
  const api = new PretendApi().on('GET /v2/specialties/approved', { specialty: [] });
  renderInApp(
    <>
      {beside}
      <CreditFormDialog
        addingNew={null}
        editorSession={createSession()}
        forProfile={ana}
        onAddNewCredit={onAddNewCredit}
        onDismiss={vi.fn()}
        onSubmit={onSubmit}
        saveState={{ loading: false, data: null, error: null }}
        selectedCoord={null}
        selectedCredit={null}
        {...props}
      />
    </>,
    { apiClient: api, router: { navigate } },
  );
  return { api, onSubmit, onAddNewCredit, navigate };
}

const ofCredit = (
  creditedProfile: Partial<Profile>,
  credit: Parameters<typeof createCredit>[0] = {},
): Props => ({
  selectedCredit: createCredit({ specialtyNames: ['Makeup Artist'], ...credit, creditedProfile }),
});
const getName = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Full name' });
const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
const write = (input: HTMLElement, value: string) => fireEvent.change(input, { target: { value } });
const save = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

test.each<{ who: string; props: Props; fields: string[] }>([
  {
    who: 'somebody new',
    props: { addingNew: { fullName: 'Ida', instagramUrl: '' } },
    fields: ['Full name', 'Instagram', 'Copyright holder'],
  },
  { who: 'another member', props: ofCredit(iris), fields: ['Copyright holder'] },
  {
    who: 'nobody’s profile',
    props: ofCredit(unclaimed),
    fields: ['Full name', 'Instagram', 'Copyright holder'],
  },
  {
    who: 'a model',
    props: ofCredit(unclaimed, { specialtyNames: ['Model'] }),
    fields: ['Full name', 'Agency', 'Instagram', 'Copyright holder'],
  },
  {
    who: 'whoever has an agency',
    props: ofCredit({ ...unclaimed, agencies: [agency] }),
    fields: ['Full name', 'Agency', 'Instagram', 'Copyright holder'],
  },
  {
    who: 'the member, who may not edit the work',
    props: ofCredit(ana, { canEditWork: false }),
    fields: ['Full name', 'Instagram'],
  },
])('for $who it asks for $fields', ({ props, fields }) => {
  renderForm(props);
  const all = ['Full name', 'Agency', 'Instagram', 'Copyright holder'];
  expect(all.filter(isShown)).toEqual(fields);
});

test('marks what is missing, and sends nothing', async () => {
  const { onSubmit } = renderForm({ addingNew: { fullName: 'Ida', instagramUrl: '' } });
  write(getName(), '  ');
  await save();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(getName().getAttribute('aria-invalid')).toBe('true');

  tick('Model');
  write(getName(), 'Ida Berg');
  await save();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test('a person whose data stay as they are is not sent', async () => {
  const coord = { x: 0.1, y: 0.9 };
  const { onSubmit } = renderForm(ofCredit(unclaimed, { coord }));
  await save();
  expect(onSubmit).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole('radio', { name: /^Yes\b/ }));
  await save();
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith({
    creditedProfileInfo: null,
    specialtyNames: ['Makeup Artist'],
    copyrightHolder: true,
    coord,
  });
});

test('an agency goes along with a model only', async () => {
  const { api, onSubmit } = renderForm({ addingNew: { fullName: 'Ida', instagramUrl: '' } });
  api.on('GET /v2/agency-search/by-name', { profile: [agency] });
  tick('Model');
  write(
    screen.getAllByRole('textbox').find((field) => /ag.*cy/.test(field.getAttribute('placeholder')!))!,
    'vela',
  );
  fireEvent.click((await screen.findAllByRole('menuitem', { name: /^Vela/ }))[0]!);
  await screen.findByRole('button', { name: 'Remove: Vela' });
  tick('Model');
  tick('Retoucher');
  await save();
  const creditedProfileInfo = expect.objectContaining({ agencies: null }) as object;
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ creditedProfileInfo }));
});

test('another name may mean another person', async () => {
  const { onSubmit, onAddNewCredit } = renderForm(ofCredit(unclaimed));
  write(getName(), 'Iris Lun');
  fireEvent.click(screen.getByRole('button', { name: 'Credit someone new' }));
  write(getName(), 'Ida Berg');
  fireEvent.click(screen.getByRole('button', { name: 'Credit someone new' }));
  expect(onAddNewCredit.mock.calls).toEqual([[''], ['Ida Berg']]);

  fireEvent.click(screen.getByRole('button', { name: 'Fixing their name' }));
  expect(document.activeElement).toBe(getName());
  write(getName(), 'Iris Lindt');
  expect(isShown(/^Are you crediting/)).toBe(false);
  await save();
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      creditedProfileInfo: {
        fullName: 'Iris Lindt',
        agencies: null,
        instagramUrl: 'https://www.instagram.com/irislund/',
      },
    }),
  );
});

test.each([
  { forProfile: ana, opens: 'a message' },
  { forProfile: { ...ana, securityLevel: 10 }, opens: 'their page' },
])('a member without Instagram can be asked: $opens', async ({ forProfile, opens }) => {
  const { navigate } = renderForm({ ...ofCredit(iris), forProfile });
  await act(async () => void fireEvent.click(screen.getByText('Ask Iris to add it')));
  expect(isShown('Send Message')).toBe(opens === 'a message');
  expect(navigate).toHaveBeenCalledTimes(opens === 'their page' ? 1 : 0);
});

function OnTheWayIn() {
  const { setOnboardingStatus } = useSessionContext();
  useEffect(() => setOnboardingStatus('incomplete'), [setOnboardingStatus]);
  return null;
}

test('a newcomer comes to the page of whom they want to ask after the last question', async () => {
  const openLater = vi.spyOn(lateRoutes, 'navigateOnceThere').mockReturnValue();
  const newcomer = { ...ana, securityLevel: 10 };
  const { navigate } = renderForm({ ...ofCredit(iris), forProfile: newcomer }, <OnTheWayIn />);
  await act(async () => void fireEvent.click(screen.getByText('Ask Iris to add it')));
  expect(isShown(/Then the page of Iris opens/)).toBe(true);
  expect(openLater).toHaveBeenCalledExactlyOnceWith('profile', { slug: 'iris' });
  expect(navigate).not.toHaveBeenCalled();
});
