import { screen } from '@testing-library/react';
import { Text } from 'react-native';

import { inWindow } from '@/platform/measure';

import { renderInScreen } from '../../../test/renderInScreen';
import { Tooltip } from './Tooltip';

vi.mock('@/platform/measure');

test.each([
  { anchorX: 100, shift: '-100px' },
  { anchorX: 350, shift: '-158px' }, // 412 wide: the bubble would reach 58 beyond the window
])('a bubble over a view at $anchorX stays inside the window', async ({ anchorX, shift }) => {
  vi.mocked(inWindow).mockResolvedValue({ x: anchorX, y: 0, width: 40, height: 20 });
  renderInScreen(
    <Tooltip bg="#000000" placement="top" tip="Copied" visible>
      <Text>Link</Text>
    </Tooltip>,
  );
  const bubble = (await screen.findByText('Copied')).parentElement?.parentElement;
  expect(bubble?.style.marginLeft).toBe(shift);
});

test('an unknown placement counts only while the tip is visible', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const draw = (visible: boolean) =>
    renderInScreen(<Tooltip bg="#000000" placement="left" tip="Copied" visible={visible} />);
  expect(() => draw(false)).not.toThrow();
  expect(() => draw(true)).toThrow('Placement left not implemented');
});
