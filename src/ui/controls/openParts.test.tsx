import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { TextInput } from 'react-native';

import { renderInScreen } from '../../../test/renderInScreen';
import { Autocomplete, type AutocompleteProps } from './Autocomplete';
import { CustomInput, Form } from './Form';
import { Input } from './Input';
import { useWaitFor } from './openParts';
import { SubmitButton } from './SubmitButton';

const press = (name: string) => act(async () => screen.getByRole('button', { name }).click());
const type = (label: string, text: string) =>
  act(async () => void fireEvent.change(screen.getByLabelText(label), { target: { value: text } }));

interface MakerProps {
  readonly make: () => Promise<string | null>;
  readonly onChange: (made: string) => void;
}

/** Adds what has to be made first. */
function Maker({ make, onChange }: MakerProps) {
  const waitFor = useWaitFor();
  const add = async () => {
    const made = await make();
    if (made) onChange(made);
    return made !== null;
  };
  return <button onClick={() => waitFor(add())}>Make</button>;
}

test('a form waits for what is being made in it, and stays when that fails', async () => {
  let end!: (made: string | null) => void;
  const make = () =>
    new Promise<string | null>((resolve) => {
      end = resolve;
    });
  const onSubmit = vi.fn();
  const { unmount } = renderInScreen(
    <Form onSubmit={onSubmit}>
      <Input accessibilityLabel="Title" name="title" />
      <CustomInput name="agency">{({ onChange }) => <Maker make={make} onChange={onChange} />}</CustomInput>
      <SubmitButton />
    </Form>,
  );

  await press('Make');
  await press('Submit');
  expect(screen.getByRole('button', { name: 'Submit' }).getAttribute('aria-busy')).toBe('true');
  await act(async () => end(null));
  expect(screen.getByRole('button', { name: 'Submit' }).getAttribute('aria-busy')).not.toBe('true');
  expect(onSubmit).not.toHaveBeenCalled();

  await press('Make');
  await press('Submit');
  await press('Submit');
  await type('Title', 'Dunes'); // nobody has to stop writing
  await act(async () => end('New Faces'));
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith(
    { title: 'Dunes', agency: 'New Faces' },
    expect.anything(),
  );

  await press('Make');
  await press('Submit');
  unmount();
  await act(async () => end('Too late'));
  expect(onSubmit).toHaveBeenCalledOnce();
});

const findCities = async (text: string) => ['Paris', 'Parma'].filter((city) => text && city.startsWith(text));

test.each<{ typed: string; props?: Partial<AutocompleteProps<string>>; sent: object | null }>([
  { typed: 'paris', sent: { city: 'Paris' } },
  { typed: '', sent: { city: null } },
  { typed: 'Par', sent: null },
  { typed: 'Atlantis', sent: null },
  { typed: 'Atlantis', props: { onSelectCustom: () => {}, staysEmpty: true }, sent: { city: 'Lille' } },
])('"$typed", not picked from the menu, is sent as $sent', async ({ typed, props, sent }) => {
  const onSubmit = vi.fn();
  const onSelectCustom = props?.onSelectCustom && vi.fn();
  renderInScreen(
    <Form defaultValues={{ city: 'Lille' }} onSubmit={onSubmit}>
      <CustomInput name="city">
        {({ onChange }) => (
          <Autocomplete
            getItems={async (text) => findCities(text.charAt(0).toUpperCase() + text.slice(1))}
            initialItem={props ? null : 'Lille'}
            inputStyle={{ borderColor: 'white' }}
            onChange={onChange}
            placeholder="City"
            {...props}
            onSelectCustom={onSelectCustom}
          />
        )}
      </CustomInput>
      <TextInput placeholder="Street" />
      <SubmitButton />
    </Form>,
  );
  const field = screen.getByPlaceholderText<HTMLInputElement>('City');
  await act(async () => void fireEvent.change(field, { target: { value: typed } }));
  act(() => field.focus());
  act(() => screen.getByPlaceholderText('Street').focus());
  await waitFor(() => expect(screen.queryByRole('menu')).toBeNull());
  await press('Submit');

  expect(onSubmit.mock.calls.map(([values]) => values)).toEqual(sent ? [sent] : []);
  expect(field.getAttribute('aria-invalid')).toBe(sent ? null : 'true');
  if (onSelectCustom) expect(onSelectCustom).toHaveBeenCalledExactlyOnceWith(typed);
  if (sent) return;

  expect([field.value, document.activeElement]).toEqual([typed, field]);
  expect(getComputedStyle(field).borderTopColor).not.toContain('255, 255, 255'); // no border of its own hides the mark
  expect(screen.queryAllByRole('menuitem')).toHaveLength(typed === 'Par' ? 2 : 0);
  await act(async () => void fireEvent.change(field, { target: { value: 'Parma' } }));
  expect(field.getAttribute('aria-invalid')).toBeNull();
});
