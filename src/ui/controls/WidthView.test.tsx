import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { WidthView } from './WidthView';

test.each([
  { box: 320, draws: [412, 320] },
  { box: 411.999969, draws: [412] }, // as wide as the window, while its screen slides in
])('in a box of $box the content is drawn for $draws, before anything shows', ({ box, draws }) => {
  const draw = vi.fn((width: number) => <Text>{`${width} wide`}</Text>);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, box, 40));
  render(<WidthView>{draw}</WidthView>);
  expect(draw.mock.calls.flat()).toEqual(draws);
  expect(screen.getByText(`${draws.at(-1)} wide`)).toBeDefined();
});
