import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';

import { Autocomplete } from '@/ui/controls/Autocomplete';
import { Input } from '@/ui/controls/Input';
import { useWaitFor } from '@/ui/controls/openParts';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { AlertDialogs } from './alertDialogs';
import { FormModal } from './FormModal';

beforeEach(() => {
  vi.useFakeTimers();
});

type Props = Partial<ComponentProps<typeof FormModal>>;

async function openForm(props: Props) {
  const onClose = vi.fn();
  renderInScreen(
    <>
      <FormModal onClose={onClose} onSubmit={() => null} submitLabel="Save" title="Edit" {...props}>
        {props.children ?? <Input accessibilityLabel="Name" name="name" />}
      </FormModal>
      <AlertDialogs />
    </>,
  );
  await wait(300);
  return onClose;
}

const press = async (label: string) => {
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: label })));
  await wait(400);
};

const pressReturn = () =>
  act(async () => void fireEvent.keyDown(screen.getByLabelText('Name'), { key: 'Enter' }));

test.each([
  { case: 'nothing has changed', props: {}, asks: false },
  { case: 'changes would be lost', props: { isDirty: true }, asks: true },
])('cancel when $case asks first: $asks', async ({ props, asks }) => {
  const onClose = await openForm(props);
  await press('Cancel');
  expect(onClose).toHaveBeenCalledTimes(asks ? 0 : 1);
  if (!asks) return;

  await press('Keep Editing');
  expect(onClose).not.toHaveBeenCalled();
  await press('Cancel');
  await press('Discard Changes');
  expect(onClose).toHaveBeenCalledTimes(1);
});

/** Begins something that ends by itself. */
function Starter() {
  const waitFor = useWaitFor();
  return <button onClick={() => waitFor(new Promise(() => {}))}>Add</button>;
}

test.each([
  { case: 'a name is typed that "Done" would take', typed: 'Noa', asks: true },
  { case: 'all is on its way already', typed: '', asks: false },
])('where nobody cancels, back when $case asks first: $asks', async ({ typed, asks }) => {
  const onClose = await openForm({
    cancelLabel: null,
    children: (
      <>
        <Autocomplete getItems={async () => []} onChange={() => {}} placeholder="Enter a name" />
        <Starter />
      </>
    ),
  });
  const field = screen.getByPlaceholderText('Enter a name');
  fireEvent.click(screen.getByRole('button', { name: 'Add' }));
  await act(async () => void fireEvent.change(field, { target: { value: typed } }));
  await act(async () => void fireEvent.keyDown(document.body, { key: 'Escape' }));
  await wait(400);
  expect(onClose).toHaveBeenCalledTimes(asks ? 0 : 1);
  expect(screen.queryAllByText('Discard changes?')).toHaveLength(asks ? 1 : 0);
});

test.each([
  { result: null, closes: true },
  { result: {}, closes: false },
  { result: { name: 'Taken' }, closes: false },
  { result: new Error('offline'), closes: false },
])(
  'a submission that gives $result closes the modal without a question: $closes',
  async ({ result, closes }) => {
    const onSubmit = vi.fn(() => Promise.resolve(result));
    const onClose = await openForm({ isDirty: true, onSubmit });
    fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ana' } });
    await press('Save');
    expect(onSubmit).toHaveBeenCalledWith({ name: 'Ana' }, expect.anything());
    expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
  },
);

function FailingForm() {
  const [error, setError] = useState<Error | null>(null);
  const submit = () => {
    const failure = new Error('offline');
    setError(failure);
    return failure;
  };
  return (
    <FormModal
      onClose={() => {}}
      onSubmit={submit}
      submitLabel="Save"
      submitState={{ loading: false, error }}
    >
      <Text>The last field</Text>
    </FormModal>
  );
}

test('a failure comes into sight although the member has scrolled down', async () => {
  renderInScreen(<FailingForm />);
  await wait(300);
  const views: HTMLElement[] = [];
  for (let view = screen.getByText('The last field').parentElement; view; view = view.parentElement)
    views.push(view);
  views.forEach((view) => (view.scrollTop = 500));
  await press('Save');
  // The way there takes real time.
  await vi.waitFor(() => expect(views.filter((view) => view.scrollTop === 0)).toHaveLength(1));
});

test('a form whose values are taken closes although the member is being asked about leaving', async () => {
  let finish = (_result: null) => {};
  const onClose = await openForm({
    isDirty: true,
    onSubmit: () => new Promise<null>((resolve) => (finish = resolve)),
  });
  await press('Save');
  await press('Cancel');
  await act(async () => finish(null));
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each<Props>([
  { isDirty: false },
  { submitDisabled: true },
  { submitState: { loading: true, error: null } },
])('nothing can be sent with %o', async (props) => {
  const onSubmit = vi.fn();
  await openForm({ ...props, onSubmit });
  await press('Save');
  await pressReturn();
  expect(onSubmit).not.toHaveBeenCalled();
});

test('however often the return key is pressed, a form is saved once', async () => {
  const onSubmit = vi.fn(() => new Promise<null>((resolve) => setTimeout(() => resolve(null), 50)));
  await openForm({ onSubmit });
  await pressReturn();
  await pressReturn();
  await wait(60);
  await pressReturn(); // while the modal fades away
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('nobody writes on while the values are on their way', async () => {
  const form = { onClose: () => {}, onSubmit: () => null, submitLabel: 'Save', title: 'Edit' };
  const draw = (loading: boolean) => (
    <FormModal {...form} submitState={{ loading, error: null }}>
      <Input accessibilityLabel="Name" name="name" />
    </FormModal>
  );
  const { rerender } = renderInScreen(draw(false));
  await wait(300);
  const field = screen.getByLabelText('Name');
  field.focus();
  rerender(draw(true));
  expect(document.activeElement).not.toBe(field);
});
