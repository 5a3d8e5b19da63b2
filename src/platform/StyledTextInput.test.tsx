import { fireEvent, render, screen } from '@testing-library/react';

import { StyledTextInput } from './StyledTextInput';

test.each([
  { what: 'an emoji behind the letters after it', before: '@', caret: 0, after: '@😀', gives: 0 },
  { what: 'an emoji right behind it', before: '@a', caret: 2, after: '@a😀', gives: 4 },
  { what: 'a name in place of its first letters', before: 'by @an!', caret: 6, after: 'by @Ana !', gives: 8 },
])('the caret stays where the member writes when the app adds $what', ({ before, caret, after, gives }) => {
  const onSelect = vi.fn();
  const input = (text: string) => (
    <StyledTextInput onChangeText={() => {}} onSelect={onSelect} parts={[{ text }]} />
  );
  const { rerender } = render(input(before));
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  field.focus();
  field.setSelectionRange(caret, caret);
  fireEvent.mouseUp(field);

  rerender(input(after));
  expect(field.selectionStart).toBe(gives);
  expect(onSelect).toHaveBeenLastCalledWith({ start: gives, end: gives });
});
