import { createSession } from '../../../../../test/members';
import { createCredit, createWork } from '../../../../../test/works';
import { reviewCredits } from './creditReview';

const otherPerson = { id: 99 };
const own = createWork({ id: 1 });
const suggested = createWork({
  id: 2,
  credits: [createCredit({ status: 'suggested', specialtyNames: ['Retoucher', 'Photographer'] })],
});
const foreign = createWork({ id: 3, credits: [createCredit({ creditedProfile: otherPerson })] });
const removed = createWork({ id: 4, credits: [createCredit({ deletedDate: 5 })] });
const lock = (holderId: number) => [
  { id: 1, profile: { id: holderId, slug: 'h', fullName: 'H' }, overrideCredits: true },
];

test.each([
  { says: 'every credit stands', works: [own], order: [1], isPending: false, mayChange: true },
  { says: 'a credit waits', works: [foreign, suggested], order: [2, 3], isPending: true, mayChange: true },
  { says: 'nobody is credited', works: [foreign, removed], order: [3, 4], isPending: false, mayChange: true },
  {
    says: 'others closed a credited work',
    works: [{ ...own, editRights: lock(99) }],
    order: [1],
    isPending: false,
    mayChange: false,
  },
  {
    says: 'the member holds the lock',
    works: [{ ...own, editRights: lock(7) }],
    order: [1],
    isPending: false,
    mayChange: true,
  },
  {
    says: 'only a work without their credit is closed',
    works: [own, { ...foreign, editRights: lock(99) }],
    order: [1, 3],
    isPending: false,
    mayChange: true,
  },
])('when $says', ({ works, order, isPending, mayChange }) => {
  const review = reviewCredits(works, createSession());
  expect(review).toMatchObject({ isPending, mayChange });
  expect(review.displayWorks.map(({ id }) => id)).toEqual(order);
});

test('what the member did is told once', () => {
  expect(reviewCredits([own, suggested], createSession()).specialtyNames).toBe('Photographer, Retoucher');
});
