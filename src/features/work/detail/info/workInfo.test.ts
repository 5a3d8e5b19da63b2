import type { Work } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';

import { createCredit, createWork } from '../../../../../test/works';
import { getInstagramCredits } from './getInstagramCredits';
import { getWorkInfoHeading } from './getWorkInfoHeading';

test('credits for a caption name everyone, by their handle where they have one', () => {
  const credits = [
    createCredit({
      specialtyNames: ['Photographer', 'Retoucher'],
      creditedProfile: { instagramUrl: 'https://www.instagram.com/anaprado/' },
    }),
    createCredit({ status: 'suggested', creditedProfile: { fullName: 'Bo @bolind Lind' } }),
    createCredit({ creditedProfile: { fullName: '@lena.mua' } }),
    createCredit({ specialtyNames: [], deletedDate: 1 }),
  ];
  expect(getInstagramCredits(credits).split('\n')).toEqual([
    expect.stringMatching(/^Photo & .+: @anaprado$/),
    'Photo: Bo  Lind',
    'Photo: @lena.mua',
    ': Ana Prado',
    'Via @revavarudezevo',
  ]);
  expect(getInstagramCredits([])).toBe('\nVia @revavarudezevo');
});

const poster = createCredit({ id: 1, copyrightHolder: true });
const other = createCredit({
  id: 2,
  copyrightHolder: true,
  creditedProfile: { id: 8, slug: 'bo', fullName: 'Bo Lind' },
});
const day = new Date(2024, 2, 5, 12).getTime();

test.each<{ name: string; work: Partial<Work>; title: string; subtitle: string }>([
  {
    name: 'the poster alone holds the copyright',
    work: { credits: [poster] },
    title: 'Posted by Ana Prado',
    subtitle: 'March 5, 2024',
  },
  {
    name: 'two hold it',
    work: { credits: [poster, other] },
    title: 'Posted by Ana Prado',
    subtitle: '© Ana Prado, Bo Lind\nMarch 5, 2024',
  },
  {
    name: 'a blocked work',
    work: { credits: [poster, other], blockStatus: 'blockedByViewer' },
    title: 'Photo',
    subtitle: '© Ana Prado, Bo Lind',
  },
  { name: 'nobody is credited', work: { credits: [] }, title: 'Photo', subtitle: 'March 5, 2024' },
])('the sheet says who posted a work: $name', ({ work: changes, title, subtitle }) => {
  const work = createWork({ dateMadePublic: null, dateCreated: day, ...changes });
  const credits = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId: 1,
  });
  expect(getWorkInfoHeading({ work, ...credits })).toEqual({ title, subtitle });
});
