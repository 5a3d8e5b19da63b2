import { render } from '@testing-library/react';
import { Text } from 'react-native';

import { t } from '@/core/texts/translations';

import { T } from './T';

vi.mock('@/core/texts/translations', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  t: vi.fn(),
}));

const components = [{ component: 'b' as const }, { component: 'a' as const, props: { href: '/terms' } }];

test.each([
  ['Hi <0>Ana</0>, read <1>the terms</1>.', 'Hi <b>Ana</b>, read <a href="/terms">the terms</a>.'],
  ['Ask <0>{{name}}</0>.', 'Ask <b>A &lt;/0&gt; B</b>.'],
  ['Hi <0>Ana, read <1>the terms</1>.', 'Hi &lt;0&gt;Ana, read <a href="/terms">the terms</a>.'], // a broken span still shows
])('%s', (text, html) => {
  vi.mocked(t).mockReturnValue(text);
  const { container } = render(
    <Text>
      <T components={components} id="retry" values={{ name: 'A </0> B' }} />
    </Text>,
  );
  expect(container.firstElementChild?.innerHTML).toBe(html);
});
