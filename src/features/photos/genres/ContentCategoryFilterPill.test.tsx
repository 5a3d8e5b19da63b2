import { render, screen } from '@testing-library/react';

import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { ContentCategoryFilterPill } from './ContentCategoryFilterPill';

test('a text stands in place of the genre, a view does not', () => {
  render(
    <>
      <ContentCategoryFilterPill showEmoji slug="fashion">
        <Text>Hidden</Text>
      </ContentCategoryFilterPill>
      <ContentCategoryFilterPill showEmoji slug="beauty">
        Genre
      </ContentCategoryFilterPill>
    </>,
    { wrapper: DarkTheme },
  );
  expect(screen.getByText('👗 Fashion')).toBeTruthy();
  expect(screen.getByText('Genre')).toBeTruthy();
  expect(screen.queryByText('Hidden')).toBeNull();
});

test('a pill of a group leaves the border to the group', () => {
  render(
    <>
      <ContentCategoryFilterPill slug="fashion" />
      <FilterPillGroup>
        <ContentCategoryFilterPill active slug="beauty" />
      </FilterPillGroup>
    </>,
    { wrapper: DarkTheme },
  );
  const getLook = (title: string) => {
    const { height, borderTopWidth } = screen.getByText(title).parentElement!.style;
    return [height, borderTopWidth];
  };
  expect([getLook('Fashion'), getLook('Beauty')]).toEqual([
    ['36px', '1px'],
    ['34px', '0px'],
  ]);
});
