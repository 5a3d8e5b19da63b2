import { act, fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { change, forgetChanges } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getUnsent, setUnsentOwner } from '@/core/storage/unsent';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { ana } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { Autocomplete } from './Autocomplete';
import { type FieldRules, getFieldChanges } from './fieldRules';
import { CustomInput, Form } from './Form';
import { Input } from './Input';
import { SegmentedSelect } from './SegmentedSelect';
import { SubmitButton } from './SubmitButton';
import { useAskedFields } from './useAskedFields';

interface Shoot {
  readonly title: string;
  readonly timing: 'fixed' | 'open';
  readonly day: string | null;
  readonly city: string | null;
  readonly note: string;
}
type Save = (changes: Partial<Shoot>) => Promise<void>;

const rules: FieldRules<Shoot> = { day: { when: ({ timing }) => timing === 'fixed' } };

function ShootPage({ read, save }: { read: () => Promise<Shoot>; save: Save }) {
  const { req, refresh } = useFetcher(read, null, { about: 'shoot/7' });
  return (
    <LoadingContent req={{ ...req, refresh }}>
      {(shoot) => <ShootForm refresh={refresh} save={save} shoot={shoot} />}
    </LoadingContent>
  );
}

function ShootForm({ shoot, refresh, save }: { shoot: Shoot; refresh: () => Promise<void>; save: Save }) {
  const [, send] = useSubmitRequest(refresh);
  const { isAsked, follow } = useAskedFields(rules, shoot);
  return (
    <Form<Shoot>
      defaultValues={shoot}
      onChange={follow}
      onSubmit={(_values, changes) =>
        send(() => change('shoot/7', () => save(getFieldChanges(rules, shoot, changes))))
      }
      unsentAs="shoot/7"
    >
      <Input accessibilityLabel="Title" name="title" />
      <SegmentedSelect name="timing" options={[{ value: 'open', label: 'Any day' }]} />
      {isAsked('day') ? <Input accessibilityLabel="Day" name="day" /> : null}
      <CustomInput name="city">
        {({ onChange }) => (
          <Autocomplete
            getItems={async () => ['Paris', 'Parma']}
            initialItem={shoot.city}
            onChange={onChange}
            placeholder="City"
          />
        )}
      </CustomInput>
      <SubmitButton />
    </Form>
  );
}

const write = (field: HTMLElement, text: string) =>
  act(async () => void fireEvent.change(field, { target: { value: text } }));
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('a refused form goes on from what a colleague stored, with all that was written, picked or only typed', async () => {
  setUnsentOwner(ana.id);
  onTestFinished(forgetChanges);
  let stored: Shoot = { title: 'Dunes', timing: 'fixed', day: 'May 2', city: 'Lille', note: 'Bring a coat' };
  const read = vi.fn(async () => stored);
  const save = vi.fn<Save>(async (changes) => {
    stored = { ...stored, ...changes };
  });
  renderInApp(<ShootPage read={read} save={save} />);
  await settle();
  await act(async () => screen.getByRole('radio', { name: 'Any day' }).click());
  expect(screen.queryByLabelText('Day')).toBeNull();
  await write(screen.getByPlaceholderText('City'), 'paris');

  stored = { ...stored, title: 'Dunes at night', note: 'Bring two coats' };
  save.mockRejectedValueOnce(new ApiError(new Response(), { status: 'userError' }, { url: '' }));
  const submit = () => act(async () => screen.getByRole('button', { name: 'Submit' }).click());
  await submit();
  await settle();
  const changes = { timing: 'open', day: null, city: 'Paris' };
  expect(save.mock.calls).toEqual([[changes]]);
  expect(read).toHaveBeenCalledTimes(2);
  expect(screen.getByPlaceholderText<HTMLInputElement>('City').value).toBe('Paris');
  expect(getUnsent('shoot/7')).not.toBeNull();

  await submit();
  await settle();
  expect(save.mock.calls).toEqual([[changes], [changes]]);
  expect(stored).toEqual({ ...changes, title: 'Dunes at night', note: 'Bring two coats' });
  expect(read).toHaveBeenCalledTimes(3);
  expect(getUnsent('shoot/7')).toBeNull();
});
