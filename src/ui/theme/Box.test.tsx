import { act, render, screen } from '@testing-library/react';

import { Box, Center } from './Box';
import { type BoxStyleProps, compileBoxStyle } from './boxStyle';

const flexDefaults = { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' };

test.each<[string, BoxStyleProps, object]>([
  ['stacks its children', {}, { flexDirection: 'column', ...flexDefaults }],
  [
    'lays them in a row once it has a display',
    { display: 'flex', flex: 1 },
    { display: 'flex', flexDirection: 'row', flex: 1 },
  ],
  [
    'takes the later of two props for one side',
    { flex: 1, px: 20, pl: 0 },
    { flexDirection: 'column', flex: 1, paddingLeft: 0, paddingRight: 20 },
  ],
  [
    'whichever of them is the longer name',
    { flex: 1, pl: 0, px: 20 },
    { flexDirection: 'column', flex: 1, paddingLeft: 20, paddingRight: 20 },
  ],
  [
    'drops what a phone cannot draw',
    { flex: 1, transform: 'scale(2)', transition: 'all 1s', _hover: { bg: '#fff' } },
    { flexDirection: 'column', flex: 1 },
  ],
  [
    'draws a line given as in a web page',
    { flex: 1, borderTop: '1px solid rgba(0, 0, 0, 0.1)' },
    {
      flexDirection: 'column',
      flex: 1,
      borderTopWidth: 1,
      borderTopColor: 'rgba(0, 0, 0, 0.1)',
      borderStyle: 'solid',
    },
  ],
])('a box %s', (_name, props, style) => {
  expect(compileBoxStyle(props)).toEqual(style);
});

test.each([
  { width: 736, flexDirection: 'column' },
  { width: 737, flexDirection: 'row' },
])('a window $width wide draws a $flexDirection', ({ width, flexDirection }) => {
  setWindowWidth(width);
  render(
    <Box _mobile={{ flexDirection: 'column' }} display="flex" elProps={{ testID: 'box' }} role="group" />,
  );
  expect(getComputedStyle(screen.getByTestId('box')).flexDirection).toBe(flexDirection);
  expect(screen.queryByRole('group')).toBeNull();
});

test('the mount style shows one tick after the first drawing', () => {
  vi.useFakeTimers();
  render(<Center _mounted={{ opacity: 1 }} elProps={{ testID: 'box' }} opacity={0} />);
  expect(getComputedStyle(screen.getByTestId('box')).opacity).toBe('0');
  act(() => void vi.runAllTimers());
  expect(getComputedStyle(screen.getByTestId('box')).opacity).toBe('1');
});

afterAll(() => setWindowWidth(412));

function setWindowWidth(width: number) {
  Object.defineProperty(document.documentElement, 'clientWidth', { configurable: true, value: width });
  window.dispatchEvent(new Event('resize'));
}
