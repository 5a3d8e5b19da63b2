import { render } from '@testing-library/react';

import { createCall, vela } from '../../../../test/orgs';
import { GenreSections } from './GenreSections';

vi.mock('./GetPublishedGenreSection', () => ({
  GetPublishedGenreSection: ({ genre }: { genre: string }) => genre,
}));
vi.mock('../sponsored/GetPublishedSponsoredOrgWithCalls', () => ({
  GetPublishedSponsoredOrgWithCalls: ({ call }: { call: { owner: { slug: string } } }) => call.owner.slug,
}));

test.each([
  { calls: 0, order: 'A B C D E' },
  { calls: 1, order: 'org0 A B C D E' },
  { calls: 5, order: 'org0 A B org1 C D org2 E' },
])('$calls sponsored publishers stand between the genres: $order', ({ calls, order }) => {
  const sponsored = Array.from({ length: calls }, (_, id) =>
    createCall({ id, owner: { ...vela, slug: `org${id}` } }),
  );
  const genres = 'ABCDE'.split('').map((value) => ({ value }));
  const { container } = render(
    <GenreSections genres={genres} paddingLeft={0} refreshKey="1" sponsored={sponsored} />,
  );
  expect([...container.childNodes].map(({ textContent }) => textContent).join(' ')).toBe(order);
});
