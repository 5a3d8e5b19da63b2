import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { fetchOfferedWorks } from './fetchOfferedWorks';

test('pages of works that are chosen already are passed over, up to the end of the list', async () => {
  const all = Array.from({ length: 5 }, (_, index) => createWork({ id: index + 1 }));
  const apiClient = new PretendApi();
  const name = 'GET /v2/profiles/ana/private-works';
  apiClient.on(name, () => {
    const offset = Number(apiClient.asked(name).at(-1)!.offset);
    return { work: all.slice(offset, offset + 2) };
  });
  const fetchFrom = (offset: number, isOffered: (id: number) => boolean) =>
    fetchOfferedWorks(apiClient, {
      slug: 'ana',
      type: 'private',
      offset,
      limit: 2,
      isOffered: ({ id }) => isOffered(id),
    });

  expect(await fetchFrom(0, (id) => id === 4)).toEqual({ data: all.slice(0, 4), complete: false });
  expect(await fetchFrom(2, () => false)).toEqual({ data: all.slice(2), complete: true });
});
