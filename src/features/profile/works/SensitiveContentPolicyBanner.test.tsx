import { act, screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import { renderInApp } from '../../../../test/renderInApp';
import { SensitiveContentPolicyBanner } from './SensitiveContentPolicyBanner';

test('the notice stays when the next page of works is complete', async () => {
  const store = createStore(getEmptyStoreState());
  const landPage = (excludedSensitiveWorks: number) =>
    store.setState((prevState) =>
      addWorksToCollectionStoreState({
        prevState,
        collectionId: 'profile/ben/hot',
        newWorks: [],
        position: 0,
        complete: false,
        excludedSensitiveWorks,
      }),
    );
  const { container } = renderInApp(
    <SensitiveContentPolicyBanner
      paddingLeft={15}
      profileSlug="ben"
      selectedCategorySlug={null}
      selectedTab="hot"
    />,
    { store },
  );
  act(() => landPage(0));
  expect(container.textContent).toBe('');
  act(() => landPage(2));
  expect(await screen.findByText(/photos are being hidden/)).toBeTruthy();
  act(() => landPage(0));
  expect(screen.getByText(/photos are being hidden/)).toBeTruthy();
});
