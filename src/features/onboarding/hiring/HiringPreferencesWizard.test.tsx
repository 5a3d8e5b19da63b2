import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { HiringPreferences } from '@/features/profile/profile';

import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { HiringPreferencesWizard } from './HiringPreferencesWizard';
import type { HiringPreferencesWizardStep, HiringVersion } from './hiringSteps';

const GET = 'GET /v2/profiles/ana/hiring-preferences';
const POST = 'POST /v2/profiles/ana/update-hiring-preferences';
const stored: HiringPreferences = {
  hiringFrequency: 'rarely',
  creativeTypes: ['Model'],
  typicalBudget: 500,
  currencyCode: 'USD',
  nextProjectTimeframe: 'dont_know',
};

function renderWizard({
  step = null,
  version = 'long',
  apiClient = new PretendApi().on(GET, { hiringPreferences: [stored] }),
}: { step?: HiringPreferencesWizardStep | null; version?: HiringVersion; apiClient?: PretendApi } = {}) {
  apiClient.on(POST, {});
  const onChangeStep = vi.fn();
  const onComplete = vi.fn();
  renderInApp(
    <HiringPreferencesWizard
      account={createSession()}
      onChangeStep={onChangeStep}
      onComplete={onComplete}
      step={step}
      version={version}
    />,
    { apiClient },
  );
  return { apiClient, onChangeStep, onComplete };
}

test.each<{ version: HiringVersion; step: HiringPreferencesWizardStep; answer: string; next: string | null }>(
  [
    { version: 'long', step: 'frequency', answer: 'Often', next: 'types' },
    { version: 'long', step: 'frequency', answer: 'Never', next: null },
    { version: 'short', step: 'frequency', answer: 'Yes', next: 'budget' },
    { version: 'long', step: 'types', answer: 'Continue', next: 'budget' },
    { version: 'long', step: 'budget', answer: 'Less than USD $500', next: 'nextProject' },
    { version: 'short', step: 'budget', answer: 'Less than USD $500', next: null },
    { version: 'long', step: 'nextProject', answer: 'Within 30 days', next: null },
  ],
)('$version: "$answer" leads to $next', ({ version, step, answer, next }) => {
  const { onChangeStep, onComplete } = renderWizard({ version, step });
  fireEvent.click(screen.getByText(answer));
  if (next) expect(onChangeStep).toHaveBeenCalledExactlyOnceWith(next);
  else expect(onComplete).toHaveBeenCalledOnce();
});

test('an answer before the stored ones have come leaves them as they are', async () => {
  const late = createDelayedAnswer();
  const { apiClient } = renderWizard({ apiClient: new PretendApi().on(GET, late.answer) });
  fireEvent.click(screen.getByText('Often'));
  late.resolve({ hiringPreferences: [stored] });

  await waitFor(() => expect(apiClient.received(POST)).toEqual([{ ...stored, hiringFrequency: 'often' }]));
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Often');
});

test('the types that come late are ticked, until the member ticks one', async () => {
  const late = createDelayedAnswer();
  const { apiClient } = renderWizard({ step: 'types', apiClient: new PretendApi().on(GET, late.answer) });
  late.resolve({ hiringPreferences: [stored] });
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1));
  fireEvent.click(screen.getByText('Brand'));
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() =>
    expect(apiClient.received(POST)).toEqual([{ ...stored, creativeTypes: ['Model', 'Brand'] }]),
  );
});

test('a refused answer stops nobody', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const refusal = new ApiError(new Response(), { status: 'error' }, { url: '' });
  const { apiClient, onChangeStep } = renderWizard();
  apiClient.on(POST, refusal);
  fireEvent.click(screen.getByText('Often'));
  await waitFor(() => expect(log).toHaveBeenCalledWith('Error updating hiring preferences', refusal));
  expect(onChangeStep).toHaveBeenCalledOnce();
  log.mockRestore();
});
