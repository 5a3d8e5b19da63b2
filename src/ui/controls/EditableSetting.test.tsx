import { act, fireEvent, screen } from '@testing-library/react';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { EditableSetting } from './EditableSetting';

beforeEach(() => {
  vi.useFakeTimers();
});

const save = async (text: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  await wait(300);
};

test('a press on the row opens its form, which can be sent once something has changed', async () => {
  const onSave = vi.fn();
  renderInScreen(<EditableSetting label="City" onSave={onSave} value="Porto" />);
  fireEvent.click(screen.getByText('Porto'));
  await wait(300);
  expect((screen.getByRole('textbox') as HTMLInputElement).value).toBe('Porto');
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(onSave).not.toHaveBeenCalled();

  await save('  Lisbon ');
  expect(onSave).toHaveBeenCalledWith('Lisbon', {});
  expect(screen.queryByRole('dialog')).toBeNull();
});

test.each([
  { case: 'a required text of spaces', text: '   ', answer: undefined, calls: 0 },
  { case: 'a value that the owner refuses', text: 'Atlantis', answer: false, calls: 1 },
])('$case leaves the form open with the field marked', async ({ text, answer, calls }) => {
  const onSave = vi.fn(() => answer);
  renderInScreen(<EditableSetting initialEditing label="City" onSave={onSave} required value="Porto" />);
  await wait(300);
  await save(text);
  expect(onSave).toHaveBeenCalledTimes(calls);
  expect(screen.getByRole('textbox').getAttribute('aria-invalid')).toBe('true');
  expect(screen.getByRole('button', { name: 'Save' }).getAttribute('aria-disabled')).toBeNull();
});

test('a failure is shown, and the text can be sent again', async () => {
  const onSave = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
  renderInScreen(<EditableSetting initialEditing label="City" onSave={onSave} value="Porto" />);
  await wait(300);
  await save('Lisbon');
  expect(screen.getByText(/went wrong/i)).toBeTruthy();
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  await wait(300);
  expect(onSave).toHaveBeenLastCalledWith('Lisbon', {});
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a row without a way to save only shows its value', () => {
  renderInScreen(<EditableSetting label="City" value={null} />);
  fireEvent.click(screen.getByText('Edit'));
  expect(screen.queryByRole('dialog')).toBeNull();
});
