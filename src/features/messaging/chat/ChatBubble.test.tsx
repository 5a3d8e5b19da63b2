import { render, screen } from '@testing-library/react';

import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { ChatBubble } from './ChatBubble';

test.each([
  { isSelf: true, says: 'You: See you there' },
  { isSelf: false, says: 'See you there' },
])('a screen reader hears whose message it is: $says', ({ isSelf, says }) => {
  render(
    <ChatBubble align="left" colors={darkColors} isSelf={isSelf} onSelect={() => {}}>
      <Text>See you there</Text>
    </ChatBubble>,
  );
  expect(screen.getByRole('button').textContent).toBe(says);
});
