import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { DarkTheme } from '@/ui/theme/themes';

import { HorizontalScroller } from './HorizontalScroller';

afterEach(() => void vi.restoreAllMocks());

test('a strip draws its cards, or says that there are none', () => {
  const strip = (items: string[]) => (
    <DarkTheme>
      <HorizontalScroller
        getItemKey={(name) => name}
        height={90}
        id="people"
        itemWidth={100}
        items={items}
        renderItem={({ item, index }) => <Text>{`${index + 1} ${item}`}</Text>}
      />
    </DarkTheme>
  );
  const view = render(strip(['Ana', 'Ben']));
  expect(screen.getByText('2 Ben')).toBeDefined();
  view.rerender(strip([]));
  expect(screen.getByText('No results')).toBeDefined();
});

test.each([
  { props: {}, message: 'Missing children and items' },
  { props: { items: ['Ana'] }, message: 'Missing renderItem' },
])('$message', ({ props, message }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const strip = <HorizontalScroller height={90} id="people" {...props} />;
  expect(() => render(<DarkTheme>{strip}</DarkTheme>)).toThrow(message);
});
