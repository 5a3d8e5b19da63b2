import { fireEvent, screen } from '@testing-library/react';

import { lacksTeamCredits } from '@/domain/works/workCredits';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';

import { createCall } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption } from '../../../../test/submissions';
import { createCredit, createWork } from '../../../../test/works';
import type { SubmissionValidation } from '../submissionValidation';
import { getSyncedWorkItemCountLabel } from './getSyncedWorkItemCountLabel';
import { SubmissionChecklist } from './SubmissionChecklist';

test.each([
  { count: 2, min: 3, max: 10, says: '2 added — too few' },
  { count: 11, min: 3, max: 10, says: '11 added — too many' },
  { count: 5, min: 3, max: 10, says: '5 added' },
  { count: 40, min: 1, max: 0, says: '40 added' },
])('$count photos for $min to $max: $says', ({ count, min, max, says }) => {
  expect(getSyncedWorkItemCountLabel(count, { minImages: min, maxImages: max })).toBe(says);
});

const statuses = ['synced', 'synced', 'synced', 'uploading', 'failed', 'failed'];
const workItems = statuses.map(
  (status, id) => ({ id, status, work: createWork({ id }) }) as EditableWorkSetItem,
);

test('the list says in its order what is there, and leads to what is not', () => {
  const onPressItem = vi.fn();
  const option = createPricingOption({ minImages: 3, maxImages: 10 });
  renderInApp(
    <SubmissionChecklist
      onPressItem={onPressItem}
      selectedPricingOption={option}
      submission={{ category: createCall(), pricingOption: null }}
      validation={{
        creditsVerified: 'unverified',
        copyright: false,
        title: true,
        wardrobeCredits: false,
        imageCount: false,
        pricingOptionSelected: true,
      }}
      workItems={workItems}
    />,
  );
  const items = screen.getAllByRole('button');
  expect(items.map(({ textContent }) => textContent)).toEqual([
    'Choose how to submitOption 1',
    'Add 3–10 images3 added, 1 on the way2 photos have a problem',
    'Add wardrobe credits to each photo',
    'Add a title',
    'Declare that you hold the copyright',
    'Let your team verify its creditsOptional',
  ]);
  fireEvent.click(items[2]!);
  expect(onPressItem).toHaveBeenCalledWith('wardrobeCredits');
});

test.each([
  { photos: 3, imageCount: false, says: ['No images3 added'] },
  { photos: 0, imageCount: true, says: [] },
])('of an option without images the list speaks only to who has $photos', ({ photos, imageCount, says }) => {
  renderInApp(
    <SubmissionChecklist
      onPressItem={vi.fn()}
      selectedPricingOption={createPricingOption({ isCustomImageNum: true, minImages: 0, maxImages: 0 })}
      submission={{ category: createCall(), pricingOption: null }}
      validation={{ imageCount } as SubmissionValidation}
      workItems={workItems.slice(0, photos)}
    />,
  );
  expect(screen.queryAllByRole('button').map(({ textContent }) => textContent)).toEqual(says);
});

const alone = [createCredit()];
test.each([
  { name: 'fashion, alone', works: [{ tags: ['fashion'], credits: alone }], asks: true },
  { name: 'food, alone', works: [{ tags: ['food'], credits: alone }], asks: false },
  { name: 'no genre but the feed', works: [{ tags: ['global-feed'], credits: alone }], asks: false },
  {
    name: 'a team',
    works: [{ tags: ['fashion'], credits: [...alone, createCredit({ id: 2 })] }],
    asks: false,
  },
  { name: 'nothing', works: [], asks: false },
])('whether the member worked alone is asked for $name: $asks', ({ works, asks }) => {
  expect(lacksTeamCredits(works.map((work) => ({ primaryCategory: null, ...work })))).toBe(asks);
});
