/** What a screen reader says of a button that stays on. The phone calls it selected, browsers call it pressed. */
export function getToggleState(isOn: boolean) {
  return { 'aria-selected': isOn, 'aria-pressed': isOn };
}
