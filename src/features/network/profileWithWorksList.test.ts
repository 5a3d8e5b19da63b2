import { ana } from '../../../test/members';
import { createWork } from '../../../test/works';
import { getProfileWithWorksListData } from './profileWithWorksList';

test('a work that several made shows once, and nobody is forgotten', () => {
  const entries = [[1, 2], [1, 3], [1], [], [4, 1]].map((workIds, id) => ({
    profile: { ...ana, id },
    works: workIds.map((workId) => createWork({ id: workId })),
  }));
  const { profiles, works, profilesByWorkId } = getProfileWithWorksListData(entries);
  expect(works.map(({ id }) => `${profilesByWorkId.get(id)!.id}:${id}`)).toEqual(['0:1', '1:3', '4:4']);
  expect(profiles).toHaveLength(5);
});
