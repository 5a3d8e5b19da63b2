import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { navigationRef } from '@/navigation/navigationRefs';

import { wait } from '../../../../test/drag';
import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { MentionContext } from './MentionContext';
import { getPlainTextComment } from './mentionMarkup';
import { MentionResultList } from './MentionResultList';
import { TextWithMentions } from './TextWithMentions';

const mara = { ...ana, id: 8, slug: 'mara-lind', fullName: 'Mara Lind', headshotUuid: null, logoUuid: 'l' };
const SEARCH = 'GET /v2/profile-search/by-name';

test.each([
  ['@[Mara Lind](mara-lind)!', '@Mara Lind!'],
  ['by @[Ana [AP]](ana) and @[Mara](mara-lind)', 'by @Ana [AP] and @Mara'],
  ['mail @[me] (now), a@b.com', 'mail @[me] (now), a@b.com'],
])('%s reads %s on one line', (text, plain) => {
  expect(getPlainTextComment(text)).toBe(plain);
});

test('a mention leads to its profile, an address is a link, and the rest is plain', () => {
  render(
    <Text>
      <TextWithMentions text="@[Mara Lind](mara-lind) see vela.com" />
    </Text>,
  );
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual([
    '@Mara Lind',
    'vela.com',
  ]);

  const dispatch = vi.fn();
  navigationRef.current = { dispatch } as never;
  fireEvent.click(screen.getByText('@Mara Lind'));
  navigationRef.current = null;
  expect(dispatch.mock.lastCall?.[0]).toMatchObject({
    payload: { name: 'profile', params: { slug: 'mara-lind' } },
  });
});

test('"@" alone offers who is at hand; letters ask the service', async () => {
  vi.useFakeTimers();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/recent-collaborators', new Error('offline'))
    .on(SEARCH, { profile: [] });
  const onSuggestionPress = vi.fn();
  const list = (keyword?: string) => (
    <MentionContext value={{ teamProfiles: [mara, ana], commentAuthors: [mara] }}>
      <MentionResultList keyword={keyword} onSuggestionPress={onSuggestionPress} />
    </MentionContext>
  );
  const { rerender } = renderInApp(list(), { apiClient });
  await wait(100);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(list(''));
  await wait(60);
  const offered = screen.getByRole('button', { name: 'Mara Lind' });
  expect(offered.querySelector('img')).toBeTruthy(); // also where it is a logo
  fireEvent.click(offered);
  expect(onSuggestionPress.mock.calls).toEqual([[{ id: 'mara-lind', name: 'Mara Lind' }]]);
  expect(screen.getAllByRole('button')).toHaveLength(1); // the member is no candidate
  expect(apiClient.received(SEARCH)).toHaveLength(0);

  rerender(list('xy'));
  await wait(60);
  await act(async () => {});
  expect(screen.getByText('No results')).toBeTruthy();
});
