/*
 * Drives Form with real inputs inside it the way a user would: by typing, pressing buttons, using
 * the return key, leaving and coming back. Most checks look at the two arguments of onSubmit, the
 * full values and the changes alone, and at what its result does: a record marks fields, a falsy
 * result makes the sent values the new baseline, and an Error does neither. The last two tests
 * unmount the Form and mount it again to see what was kept under its unsentAs name.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Component, createRef, type ReactNode } from 'react';

import { setUnsentOwner } from '@/core/storage/unsent';
import { ScrollContext, type ScrollContextValue } from '@/ui/scrolling/ScrollContext';

import { renderInScreen } from '../../../test/renderInScreen';
import { Field } from './Field';
import { CustomInput, Form, type FormHandle, getValueFromOnChange } from './Form';
import { Input } from './Input';
import { NumberInput } from './NumberInput';
import { RadioSelect } from './RadioSelect';
import { SegmentedSelect } from './SegmentedSelect';
import { SlugInput } from './SlugInput';
import { SubmitButton } from './SubmitButton';
import { Textarea } from './Textarea';

/**
 * Replaces the whole text in one change event. Looking the box up by its label also shows that
 * Field hands its label on as the accessible name.
 */
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: label }), { target: { value: text } });
/**
 * The submission runs asynchronously and formSubmit returns no promise, so the async act is what
 * lets it settle before the next step.
 */
const press = (name: string) => act(async () => screen.getByRole('button', { name }).click());

test('every kind of input ends up in what is sent', async () => {
  const onSubmit = vi.fn<(values: object) => void>();
  const onChange = vi.fn();
  renderInScreen(
    <Form
      defaultValues={() => ({ title: 'Dunes', about: 'Sand', kept: 1 })}
      onChange={onChange}
      onSubmit={onSubmit}
    >
      <Field label="Title">
        <Input name="title" />
      </Field>
      <Field label="About">
        <Textarea name="about" />
      </Field>
      <Field label="Price">
        <NumberInput hasDecimal name="price" />
      </Field>
      <Field label="Address">
        <SlugInput name="slug" />
      </Field>
      <SegmentedSelect name="unit" options={[{ value: 'cm', label: 'Centimetres' }]} />
      <RadioSelect name="open" options={[{ value: false, label: 'Closed' }]} />
      <CustomInput name="own">
        {({ onChange: set }) => <button onClick={() => set([1, 2])}>Own</button>}
      </CustomInput>
      <SubmitButton />
    </Form>,
  );

  type('Title', 'Dunes at night');
  // The field began as 'Sand', so emptying it is a change, and it is sent as null.
  type('About', '');
  // Only the digits and the first point are kept, and the value stays a string: '1200.507'.
  type('Price', 'about 1,200.50.7');
  // The dash at the end survives, since more text may follow while the user is typing.
  type('Address', 'Ana Lóme-');
  fireEvent.click(screen.getByRole('radio', { name: 'Centimetres' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Closed' }));
  await press('Own');
  await press('Submit');

  // Holds only what differs from the defaults; kept was not touched and appears among the full
  // values alone.
  const changes = {
    title: 'Dunes at night',
    about: null,
    price: '1200.507',
    slug: 'ana-lome-',
    unit: 'cm',
    open: false,
    own: [1, 2],
  };
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith({ ...changes, kept: 1 }, changes);
  // One call for each control: four texts, two choices and the custom button.
  expect(onChange).toHaveBeenCalledTimes(7);
});

test("a caller's handler is told beside the Form by a text field, and in its place by a choice", async () => {
  const onSubmit = vi.fn();
  const onText = vi.fn();
  const onChoice = vi.fn();
  renderInScreen(
    <Form defaultValues={{ unit: 'in' }} onSubmit={onSubmit}>
      <Input accessibilityLabel="City" name="city" onChange={onText} />
      <SegmentedSelect name="unit" onChange={onChoice} options={[{ value: 'cm', label: 'Centimetres' }]} />
      <SubmitButton />
    </Form>,
  );

  type('City', 'Lyon');
  type('City', '');
  // With a handler of its own the choice does not reach the Form, so unit is still 'in' when it is
  // sent.
  fireEvent.click(screen.getByRole('radio', { name: 'Centimetres' }));
  await press('Submit');

  expect(onText.mock.calls).toEqual([['Lyon'], ['']]);
  expect(onChoice).toHaveBeenCalledExactlyOnceWith('cm');
  // City had no default and is null after being emptied. The two count as equal, so there is no
  // change to send.
  expect(onSubmit).toHaveBeenCalledWith({ city: null, unit: 'in' }, {});
});

test('a refused field is marked, announced and scrolled to; the next try clears the mark', async () => {
  vi.useFakeTimers();
  const scrollToNode = vi.fn();
  const scroll = { scrollHandleRef: { current: { scrollToNode } } } as unknown as ScrollContextValue;
  // No input is called gone; a mark without an input must not keep title from being scrolled to.
  const refusal = { title: true, gone: true };
  // Two refusals, then an empty record, which has no keys and so clears the marks.
  const onSubmit = vi.fn().mockReturnValueOnce(refusal).mockReturnValueOnce(refusal).mockReturnValue({});
  renderInScreen(
    <ScrollContext value={scroll}>
      <Form onSubmit={onSubmit}>
        <Input accessibilityLabel="Title" name="title" />
      </Form>
    </ScrollContext>,
  );
  const input = screen.getByRole('textbox', { name: 'Title' });
  const send = () => act(async () => void fireEvent.keyDown(input, { key: 'Enter' }));

  input.focus();
  await send();
  expect(input.getAttribute('aria-invalid')).toBe('true');
  expect(screen.getByText(/Please check the marked fields/)).toBeTruthy();
  // The scroll is put off by a timer, which the 400 ms below let run out.
  expect(scrollToNode).not.toHaveBeenCalled();
  vi.advanceTimersByTime(400);
  expect(scrollToNode).toHaveBeenCalledExactlyOnceWith(
    input,
    expect.objectContaining({ verticalOnly: true }),
  );

  await send();
  fireEvent.change(input, { target: { value: 'A title' } }); // before the way there begins
  vi.advanceTimersByTime(400);
  // Still the one call from the first try: typing called off the scroll that was waiting.
  expect(scrollToNode).toHaveBeenCalledTimes(1);

  await send();
  expect(input.getAttribute('aria-invalid')).toBeNull();
  expect(document.activeElement).toBe(input);
});

test('while its button is off, the return key sends nothing', async () => {
  const onSubmit = vi.fn();
  const form = (disabled: boolean) => (
    <Form onSubmit={onSubmit}>
      <Input accessibilityLabel="Title" name="title" />
      <SubmitButton disabled={disabled} />
    </Form>
  );
  // The Form's own disabled prop stays unset, so it is the button inside that holds the return key
  // back.
  const { rerender } = renderInScreen(form(true));
  const pressReturn = () =>
    act(async () => void fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' }));
  await pressReturn();
  expect(onSubmit).not.toHaveBeenCalled();

  rerender(form(false));
  await pressReturn();
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('a failure of the submission reaches the error boundary', async () => {
  // React logs errors that reach a boundary; this keeps the expected one out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const formRef = createRef<FormHandle>();
  renderInScreen(
    <Boundary>
      <Form formRef={formRef} onSubmit={() => Promise.reject(new Error('No network'))} />
    </Boundary>,
  );
  // A boundary does not catch a rejected promise, so Form puts the error in its state and throws
  // it on the next render.
  await act(async () => formRef.current?.formSubmit());
  expect(screen.getByText('No network')).toBeTruthy();
});

test.each([
  {
    name: 'a control',
    view: <CustomInput name="x">{() => null}</CustomInput>,
    error: /CustomInput outside of Form/,
  },
  { name: 'a submit button', view: <SubmitButton />, error: /no form context found/ },
])('$name needs a Form around it', ({ view, error }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderInScreen(view)).toThrow(error);
});

// A text in nativeEvent comes first, then target.value. A target that is a number is passed over,
// and a record with neither is itself the value.
test.each([
  [{ nativeEvent: { text: 'typed' }, target: 12 }, 'typed'],
  [{ target: { value: 'picked' } }, 'picked'],
  [{ city: 'Lyon' }, { city: 'Lyon' }],
  [null, null],
])('the value of the change %o is %o', (change, value) => {
  expect(getValueFromOnChange(change)).toEqual(value);
});

test('a field that goes back to what it was is a change once the other value was taken', async () => {
  const onSubmit = vi.fn<(values: object, changes: object) => unknown>(() => ({ title: true }));
  renderInScreen(
    <Form defaultValues={{ title: 'Dunes', theme: 'Sand' }} onSubmit={onSubmit}>
      <Input accessibilityLabel="Title" name="title" />
      <SubmitButton />
    </Form>,
  );
  type('Title', 'Tides');
  await press('Submit'); // refused
  onSubmit.mockReturnValue(null);
  await press('Submit');
  type('Title', 'Dunes');
  await press('Submit');
  await press('Submit');
  const changes = onSubmit.mock.calls.map(([, changed]) => changed);
  // A refusal leaves 'Dunes' as the baseline, so 'Tides' goes out twice. Once it is taken, 'Tides'
  // is the baseline: going back to 'Dunes' is a change, and the last press has none left.
  expect(changes).toEqual([{ title: 'Tides' }, { title: 'Tides' }, { title: 'Dunes' }, {}]);
});

/**
 * Shows the message of an error thrown below it in place of its children, so that a test can find
 * it as text.
 */
class Boundary extends Component<{ readonly children: ReactNode }, { readonly error?: Error }> {
  override state: { readonly error?: Error } = {};
  static getDerivedStateFromError(error: Error) {
    return { error };
  }
  override render() {
    return this.state.error?.message ?? this.props.children;
  }
}

test('what was not sent is there on the next visit, unless the field was changed elsewhere since then', async () => {
  setUnsentOwner(7);
  // A returned Error marks no field, but it is truthy, so the values do not count as taken and
  // what was written is kept.
  const onSubmit = vi.fn<(values: object) => unknown>(() => new Error('offline'));
  const onChange = vi.fn();
  const visit = (defaultValues: object) =>
    renderInScreen(
      <Form defaultValues={defaultValues} onChange={onChange} onSubmit={onSubmit} unsentAs="call/7">
        <Input accessibilityLabel="Title" name="title" />
        <Input accessibilityLabel="Theme" name="theme" />
        <SubmitButton />
      </Form>,
    );

  const first = visit({ title: 'Dunes', theme: null });
  type('Title', 'Dunes at night');
  type('Theme', 'Sand');
  await press('Submit'); // a failure forgets nothing
  first.unmount();
  onChange.mockClear();

  // The title was 'Dunes' when the text was written and now arrives as 'Tides', so the kept title
  // gives way. The theme is null as before, and 'Sand' comes back.
  const second = visit({ title: 'Tides', theme: null });
  const both = { title: 'Tides', theme: 'Sand' };
  // The only call since mockClear, made before anyone touched the fields; true is isRestored.
  expect(onChange.mock.calls).toEqual([[both, true]]);
  onSubmit.mockReturnValue(null);
  await press('Submit');
  expect(onSubmit).toHaveBeenLastCalledWith(both, { theme: 'Sand' });
  second.unmount();

  visit({ title: 'Tides', theme: null });
  // The null result of the second visit ended the keeping, so 'Sand' is gone and the default fills
  // the field.
  expect(screen.getByRole('textbox', { name: 'Theme' })).toHaveProperty('value', '');
});

test('what is written while the rest is on its way waits on the device', async () => {
  setUnsentOwner(7);
  // Set when onSubmit runs, which gives the test control over when the submission ends.
  let end!: (result: null) => void;
  const onSubmit = () => new Promise<null>((resolve) => (end = resolve));
  const visit = (title: string) =>
    renderInScreen(
      <Form defaultValues={{ title }} onSubmit={onSubmit} unsentAs="call/8">
        <Input accessibilityLabel="Title" name="title" />
        <SubmitButton />
      </Form>,
    );
  const first = visit('Dunes');
  type('Title', 'Dunes at night');
  await press('Submit');
  // submit copied the values before it waited, so only 'Dunes at night' is marked as taken and
  // this later text remains unsent.
  type('Title', 'Dunes at dawn');
  await act(async () => end(null));
  first.unmount();
  // The default is now the title that was taken, the baseline of the kept text, so nothing counts
  // as changed elsewhere and 'Dunes at dawn' stands.
  visit('Dunes at night');
  expect(screen.getByRole('textbox', { name: 'Title' })).toHaveProperty('value', 'Dunes at dawn');
});
