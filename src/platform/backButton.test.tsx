import { onBackPress } from './backButton';

const press = () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));

test('the view that opened last goes back first, and others only when it lets them', () => {
  const asked: string[] = [];
  const listen = (name: string, handles: boolean) => onBackPress(() => asked.push(name) > 0 && handles);
  const ends = [listen('screen', true), listen('sheet', true), listen('menu', false)];

  press();
  expect(asked).toEqual(['menu', 'sheet']);

  ends[1]?.();
  ends[1]?.();
  press();
  expect(asked).toEqual(['menu', 'sheet', 'menu', 'screen']);

  ends.forEach((end) => end());
  press();
  expect(asked).toHaveLength(4);
});
