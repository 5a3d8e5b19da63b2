import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { WidthView } from './WidthView';

test('the content is drawn along with the box, and again before anything shows when that is narrower', () => {
  const draw = vi.fn((width: number) => <Text>{`${width} wide`}</Text>);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 320, 40));
  render(<WidthView>{draw}</WidthView>);
  expect(draw).toHaveBeenCalledTimes(2);
  expect(screen.getByText('320 wide')).toBeDefined();
});
