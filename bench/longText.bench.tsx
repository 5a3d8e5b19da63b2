// @vitest-environment happy-dom
import { render } from '@testing-library/react';

import { TextWithLinks } from '@/features/rich-text/links/TextWithLinks';

import { note, timeRun } from './figures';

/** All along it looks as if an address might follow. */
const BODY = 'word.word-'.repeat(300);

test('a long text without a space is drawn like any other', () => {
  const time = timeRun(() => render(<TextWithLinks body={BODY} />).unmount(), 20);
  note('3,000 characters without a space', time, 50, 'ms');
});
