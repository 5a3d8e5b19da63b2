import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';

import { wait } from '../../../../test/drag';
import { createCall } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { SubmitPricingOptionSection } from './SubmitPricingOptionSection';

const SAVE = 'POST /v2/submissions/77/set-pricing-option';
const options = [createPricingOption(), createPricingOption({ id: 2 })];

function Section({ submission, refresh }: { submission: Submission; refresh: () => void }) {
  const [option, setOption] = useState<PricingOption | null>(submission.pricingOption);
  return (
    <SubmitPricingOptionSection
      onChangeSelectedPricingOption={setOption}
      onRefreshSubmission={refresh}
      options={options}
      selectedPricingOption={option}
      submission={submission}
    />
  );
}

function open(submission: Partial<Submission>, apiClient = new PretendApi()) {
  vi.useFakeTimers();
  const refresh = vi.fn();
  const category = createCall({ pricingOptions: options });
  const app = renderInApp(null, { apiClient }); // the section opens in an app that is there
  app.rerender(<Section refresh={refresh} submission={createSubmission({ category, ...submission })} />);
  return { apiClient, refresh };
}

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await wait(300);
}

test('an option that could not be saved is told of after the picker has gone', async () => {
  const save = createDelayedAnswer();
  const { refresh } = open({ pricingOption: options[0] }, new PretendApi().on(SAVE, save.answer));
  await press('Change option');
  await press('Select: Option 2, Free');
  save.reject(new Error('offline'));
  await wait(1000);
  expect(screen.queryByText('Select an option')).toBeNull();
  expect(screen.getByRole('button', { name: 'Selected: Option 2, Free' })).toBeTruthy();
  await press('Refresh submission');
  expect(refresh).toHaveBeenCalled();
});

test('an answer for one picker leaves the next one open', async () => {
  const save = createDelayedAnswer();
  open({ pricingOption: options[0] }, new PretendApi().on(SAVE, save.answer));
  await press('Change option');
  await press('Select: Option 2, Free');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await wait(1000);
  expect(screen.queryByText('Select an option')).toBeNull();

  await press('Change option');
  save.resolve({});
  await wait(2000);
  expect(screen.getByText('Select an option')).toBeTruthy();
});

test('an option that the publisher offers no more is told of, once', async () => {
  open({ pricingOption: createPricingOption({ id: 9 }) });
  await wait(300);
  await press('OK');
  await wait(500);
  expect(screen.queryByText('Option not available')).toBeNull();
});

test('who has no option yet is asked for one, and hears of none that is gone', async () => {
  open({ pricingOption: null });
  await wait(500);
  expect(screen.getByText('No option is selected. Select one to submit.')).toBeTruthy();
  expect(screen.queryByText('Option not available')).toBeNull();
});

test.each([{ paid: true }, { status: 'submitted' as const }])(
  'with %o the option stays, also one that is offered no more',
  async (state) => {
    open({ pricingOption: createPricingOption({ id: 9 }), ...state });
    await wait(300);
    expect(screen.queryByText('Option not available')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Change option' })).toBeNull();
  },
);
