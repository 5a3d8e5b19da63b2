import { parseCallForWorkParamsFromTarget } from './callTarget';

const summer = { orgSlug: 'vela', catSlug: 'summer-26', source: null, groupId: null, buttonUsed: null };

test.each([
  { target: '/vela/submissions/summer-26/start', gives: summer },
  { target: '/vela/submissions/summer-26/start?groupId=g1', gives: { ...summer, groupId: 'g1' } },
  { target: '/v%C3%A9la/submissions/summer-26/start', gives: { ...summer, orgSlug: 'véla' } },
  { target: '/vela/submissions/summer-26/start/', gives: null },
  { target: '/vela/submissions/summer-26', gives: null },
  { target: '/vela', gives: null },
  { target: '/%/submissions/summer-26/start', gives: null },
  { target: 'https://elsewhere.example/vela/submissions/summer-26/start', gives: null },
])('$target names $gives', ({ target, gives }) => {
  expect(parseCallForWorkParamsFromTarget(target)).toEqual(gives);
});
