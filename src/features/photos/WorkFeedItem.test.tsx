import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';

import { renderInApp } from '../../../test/renderInApp';
import { createCredit, createWork } from '../../../test/works';
import { WorkFeedItem } from './WorkFeedItem';

type Props = Partial<ComponentProps<typeof WorkFeedItem>>;

async function renderTile(props: Props) {
  const view = renderInApp(
    <WorkFeedItem
      fadeIn={false}
      getWorkDetailRoute={({ slug }) => ({ routeName: 'standalone-work-detail', params: { slug } })}
      height={160}
      onToggleLove={() => {}}
      width={120}
      work={createWork()}
      {...props}
    />,
  );
  await act(async () => {});
  return view;
}

const cases: readonly { name: string; props: Props; canLove: boolean; says?: string }[] = [
  { name: 'an ordinary work', props: {}, canLove: true },
  { name: 'a private work', props: { work: createWork({ isPrivate: true }) }, canLove: false },
  { name: 'a grid without loves', props: { showLove: false }, canLove: false },
  {
    name: 'a covered work',
    props: { work: createWork({ hasSensitiveContent: true }) },
    canLove: false,
    says: 'Sensitive Content',
  },
  {
    name: 'a blocked work, which has no cover',
    props: { work: createWork({ hasSensitiveContent: true, blockStatus: 'blockedByOther' }) },
    canLove: false,
    says: 'Blocked',
  },
  {
    name: 'a deleted work',
    props: { work: createWork({ deletedDate: 5 }) },
    canLove: false,
    says: 'Removed',
  },
  {
    name: 'a work that the viewer took out of the portfolio',
    props: {
      collectionId: 'profile/ana/hot',
      work: createWork({ credits: [createCredit({ showInPortfolio: false })] }),
    },
    canLove: false,
    says: 'Hidden',
  },
];

test.each(cases)('$name', async ({ props, canLove, says }) => {
  await renderTile(props);
  const hearts = screen.queryAllByRole('button', { name: /^Love:/ });
  expect(hearts.filter((heart) => !heart.closest('[inert]'))).toHaveLength(canLove ? 1 : 0);
  for (const label of ['Sensitive Content', 'Blocked', 'Removed', 'Hidden']) {
    expect(screen.queryAllByText(label)).toHaveLength(label === says ? 1 : 0);
  }
});

test('what stands on the picture comes with it', async () => {
  const { container } = await renderTile({ fadeIn: true });
  expect(screen.queryByRole('button', { name: /^Love:/ })).toBeNull();
  fireEvent.load(container.querySelector('img')!);
  expect(screen.getByRole('button', { name: /^Love:/ })).toBeTruthy();
});

test('a heart names the people of its photo, also those whom only members see', async () => {
  const credits = [createCredit({ creditedProfile: { privacyLevel: 'members_only' } })];
  await renderTile({ work: createWork({ credits }), getWorkDetailRoute: undefined });
  expect(screen.getByRole('button', { name: 'Love: Photo by Ana Prado' })).toBeTruthy();
});
