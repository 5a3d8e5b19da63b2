export { registerRootComponent as registerRoot } from 'expo';

// As on the phone, an icon beside a long text keeps its size, and a word too long for its place breaks.
const style = document.createElement('style');
style.textContent = 'svg { flex-shrink: 0 } [dir=auto] { min-width: 0 }';
document.head.append(style);

// The space bar presses whatever has the focus; the toolkit knows that of buttons only.
const PRESSABLE = ['checkbox', 'radio', 'switch', 'combobox', 'menuitem'].map((role) => `div[role=${role}]`);
document.addEventListener('keydown', (event) => {
  if (event.key !== ' ' || !(event.target instanceof HTMLElement)) return;
  if (!event.target.matches(PRESSABLE.join())) return;
  event.preventDefault(); // or the page would scroll
  if (!event.repeat) event.target.click();
});
