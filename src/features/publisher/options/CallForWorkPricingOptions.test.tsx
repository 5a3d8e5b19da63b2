import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { createSession } from '../../../../test/members';
import { createCall, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { CallForWorkPricingOptions } from './CallForWorkPricingOptions';
import { getDefaultValues } from './form/optionDraft';

const createOption = (id: number, option: Partial<PricingOption> = {}): PricingOption => ({
  ...getDefaultValues(createCall(), null),
  id,
  title: `Option ${id}`,
  ...option,
});
const retired = createOption(2, {
  categoryPricingOptions: [{ categoryId: 1, pricingOptionId: 2, dateDeleted: 1000 }],
});
const REMOVE = 'DELETE /v2/submission-categories/1/pricing-options/1';

function showOptions(call: Partial<SubmissionCategory>, { isEditor = true } = {}) {
  const api = new PretendApi().on(REMOVE, {});
  const onDeleteOption = vi.fn();
  const category = createCall({ id: 1, ...call });
  renderInApp(
    <CallForWorkPricingOptions
      category={category}
      hasUnfinishedSubmission={false}
      onDeleteOption={onDeleteOption}
      onSelectOption={() => {}}
      options={category.pricingOptions ?? []}
      startLoading={false}
    />,
    {
      apiClient: api,
      session: {
        ...createSession(),
        detail: isEditor ? { managedReps: [{ id: 1, title: 'Editor', managedProfile: vela }] } : {},
      },
    },
  );
  return { api, onDeleteOption };
}

test.each([
  { name: 'a published call keeps its last option', call: {}, isKept: true },
  { name: 'a draft lets it go', call: { publishedDate: null } },
  { name: 'a listing lets it go', call: { listingOnly: true } },
])('$name', async ({ call, isKept = false }) => {
  const { api, onDeleteOption } = showOptions({ pricingOptions: [createOption(1), retired], ...call });
  fireEvent.click(screen.getAllByRole('button', { name: /^Remove: / })[0]!);
  if (isKept) {
    await screen.findByText('This option has to stay');
    expect(api.received(REMOVE)).toEqual([]);
    return;
  }
  await screen.findByText('Remove this option?');
  fireEvent.click(screen.getByText('Remove'));
  await waitFor(() => expect(onDeleteOption).toHaveBeenCalled());
});

test('who does not look after the call only chooses', async () => {
  showOptions({ pricingOptions: [createOption(1)] }, { isEditor: false });
  await screen.findByText('Option 1');
  await act(async () => {});
  expect(screen.queryByRole('button', { name: /^Edit/ })).toBeNull();
  expect(screen.queryByRole('button', { name: /^Remove/ })).toBeNull();
});
