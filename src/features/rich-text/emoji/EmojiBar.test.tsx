import { fireEvent, screen } from '@testing-library/react';

import { renderInScreen } from '../../../../test/renderInScreen';
import { EmojiBar } from './EmojiBar';
import { isShortEmojiReaction } from './isShortEmojiReaction';

test('two of any quick reaction are shown large', () => {
  const onSelect = vi.fn<(emoji: string) => void>();
  renderInScreen(<EmojiBar onSelect={onSelect} />);
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  const emojis = onSelect.mock.calls.flat();
  expect(emojis.filter((emoji) => !isShortEmojiReaction(emoji + emoji))).toEqual([]);
});
