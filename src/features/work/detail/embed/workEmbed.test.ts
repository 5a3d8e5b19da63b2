import { range } from '@/core/lists';

import { createCredit, createWork } from '../../../../../test/works';
import { getEmbedCode, getWorkAddress, getWorkEmbedCredits, getWorkEmbedDimensions } from './workEmbed';

const createCredits = (count: number) =>
  range(count).map((id) => createCredit({ id: id + 1, creditedProfile: { id: id + 1 } }));

test.each([
  { name: 'a caption and three names', width: 340, credits: 3, caption: 'Red.', height: 681 },
  { name: 'one name takes the room of the counts', width: 340, credits: 1, caption: null, height: 507 + 142 },
  { name: 'a sixth name turns the last two into a line', width: 340, credits: 6, caption: null, height: 689 },
  { name: 'the narrowest card', width: 0, credits: 1, caption: null, height: 447 + 142 },
  { name: 'the widest card', width: 1000, credits: 1, caption: null, height: 597 + 142 },
])('$name', ({ width, credits, caption, height }) => {
  const work = createWork({ width: 1000, height: 1500, caption, credits: createCredits(credits) });
  expect(getWorkEmbedDimensions(width, work, 1).height).toBe(height);
});

test('up to five people are named', () => {
  const count = (credits: number) => {
    const { visibleCredits, extraCreditsCount } = getWorkEmbedCredits(
      createWork({ credits: createCredits(credits) }),
      1,
    );
    return [visibleCredits.length, extraCreditsCount];
  };
  expect([5, 6, 9].map(count)).toEqual([
    [5, 0],
    [4, 2],
    [4, 5],
  ]);
});

test('nothing in the address can leave the frame', () => {
  const address = getWorkAddress('a"><script>', 'feed/popular/"x"', {
    embed: true,
    theme: 'light',
    width: 340,
  });
  expect(address).toMatch(/\/works\/a%22%3E%3Cscript%3E\/embed\?collection=[^"<>]*&theme=light&width=340$/);
  expect(getEmbedCode(address, 681)).toBe(
    `<iframe width="100%" height=681 src="${address}" frameBorder="0"></iframe>`,
  );
});
