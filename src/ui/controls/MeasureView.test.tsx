import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { MeasureView } from './MeasureView';

test('the content is there as soon as the box is, and knows its size', () => {
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 320, 40));
  render(<MeasureView>{({ width }) => <Text>{`${width} wide`}</Text>}</MeasureView>);
  expect(screen.getByText('320 wide')).toBeDefined();
});
