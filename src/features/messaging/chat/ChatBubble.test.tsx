/*
 * Checks the text content of a pressable bubble, with the spoken prefix for the viewer's own
 * message and without it for another's.
 */
import { render, screen } from '@testing-library/react';

import { lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { LightTheme } from '@/ui/theme/themes';

import { ChatBubble } from './ChatBubble';

test.each([
  { isSelf: true, says: 'You: See you there' },
  { isSelf: false, says: 'See you there' },
])('a screen reader hears whose message it is: $says', ({ isSelf, says }) => {
  // `onSelect` is needed here: without it the bubble is a plain View and has no button role.
  render(
    <LightTheme>
      <ChatBubble align="left" colors={lightColors} isSelf={isSelf} onSelect={() => {}}>
        <Text>See you there</Text>
      </ChatBubble>
    </LightTheme>,
  );
  expect(screen.getByRole('button').textContent).toBe(says);
});
