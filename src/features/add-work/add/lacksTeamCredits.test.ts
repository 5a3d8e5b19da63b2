import { createCredit } from '../../../../test/works';
import { lacksTeamCredits } from './lacksTeamCredits';

const alone = [createCredit()];
const team = [createCredit(), createCredit({ id: 2, deletedDate: 5 })];

test.each([
  { what: 'fashion by one person', works: [{ credits: alone, tags: ['nature', 'fashion'] }], asks: true },
  {
    what: 'a team on one of two',
    works: [
      { credits: alone, tags: ['fashion'] },
      { credits: team, tags: [] },
    ],
    asks: false,
  },
  { what: 'nature', works: [{ credits: alone, tags: ['nature'] }], asks: false },
  { what: 'no genre of its own', works: [{ credits: alone, tags: ['global-feed'] }], asks: false },
])('$what: $asks', ({ works, asks }) => {
  expect(lacksTeamCredits(works)).toBe(asks);
});
