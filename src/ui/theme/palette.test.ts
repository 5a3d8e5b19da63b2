import { getTransparentColor } from './palette';

test.each([
  ['#c8ccd6', 180, '#c8ccd6b4'],
  ['#000000', 0, '#00000000'],
  ['#ffffff', 5, '#ffffff05'],
])('%s with alpha %i is %s', (color, alpha, gives) => {
  expect(getTransparentColor(color, alpha)).toBe(gives);
});

test.each(['#fff', '#ffffff88', 'transparent', 'rgba(0, 0, 0, 0.3)'])('%s takes no alpha', (color) => {
  expect(() => getTransparentColor(color, 9)).toThrow(`Unsupported color format for transparency: ${color}`);
});
