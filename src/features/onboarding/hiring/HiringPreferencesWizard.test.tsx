import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createStore, type Store } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { HiringPreferences } from '@/domain/profile/profile';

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

interface Opened {
  readonly step?: HiringPreferencesWizardStep | null;
  readonly version?: HiringVersion;
  readonly apiClient?: PretendApi;
  readonly store?: Store;
}

/** Gives what it was sent last, as the service does. */
function createApi(beforeAnswer?: () => Promise<unknown>) {
  const apiClient = new PretendApi().on(POST, {});
  return apiClient.on(GET, async () => {
    await beforeAnswer?.();
    return { hiringPreferences: [apiClient.received(POST).at(-1) ?? stored] };
  });
}

function renderWizard({ step = null, version = 'long', apiClient = createApi(), store }: Opened = {}) {
  const onChangeStep = vi.fn();
  const onComplete = vi.fn();
  const { unmount } = renderInApp(
    <HiringPreferencesWizard
      account={createSession()}
      onChangeStep={onChangeStep}
      onComplete={onComplete}
      step={step}
      version={version}
    />,
    { apiClient, store },
  );
  return { apiClient, onChangeStep, onComplete, unmount };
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
  const { apiClient } = renderWizard({ apiClient: createApi(late.answer) });
  fireEvent.click(screen.getByText('Often'));
  late.resolve({});

  await waitFor(() => expect(apiClient.received(POST)).toEqual([{ ...stored, hiringFrequency: 'often' }]));
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Often');
});

test('the types that come late are ticked, until the member ticks one', async () => {
  const late = createDelayedAnswer();
  const { apiClient } = renderWizard({ step: 'types', apiClient: createApi(late.answer) });
  late.resolve({});
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1));
  fireEvent.click(screen.getByText('Brand'));
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() =>
    expect(apiClient.received(POST)).toEqual([{ ...stored, creativeTypes: ['Model', 'Brand'] }]),
  );
});

test('what a colleague changed since shows, and the next answer does not undo it', async () => {
  const app = { apiClient: createApi(), store: createStore(getEmptyStoreState()) };
  const first = renderWizard({ ...app, step: 'frequency' });
  fireEvent.click(await screen.findByText('Often'));
  await waitFor(() => expect(app.apiClient.received(POST)).toHaveLength(1));
  first.unmount();

  const changed = { ...stored, hiringFrequency: 'rarely', typicalBudget: 5000 };
  app.apiClient.on(GET, { hiringPreferences: [changed] });
  const second = renderWizard({ ...app, step: 'frequency' });
  await waitFor(() => expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Rarely'));
  second.unmount();

  renderWizard({ ...app, step: 'nextProject' });
  fireEvent.click(await screen.findByText('Within 30 days'));
  const both = { ...changed, nextProjectTimeframe: 'within_30_days' };
  await waitFor(() => expect(app.apiClient.received(POST).at(-1)).toEqual(both));
});

test('who never hires has no budget for it', async () => {
  const { apiClient } = renderWizard();
  fireEvent.click(screen.getByText('Never'));
  const nothing = { creativeTypes: [], typicalBudget: null, currencyCode: null, nextProjectTimeframe: null };
  await waitFor(() =>
    expect(apiClient.received(POST)).toEqual([{ ...stored, ...nothing, hiringFrequency: 'never' }]),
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

test('who comes back to the first types that they ticked can untick one', async () => {
  const apiClient = createApi();
  apiClient.on(GET, () => ({ hiringPreferences: apiClient.received(POST).slice(-1) }));
  renderWizard({ step: 'types', apiClient });
  for (const creativeTypes of [['Brand'], []]) {
    fireEvent.click(await screen.findByText('Brand'));
    fireEvent.click(screen.getByText('Continue')); // the next question stands on a screen of its own
    await waitFor(() => expect(apiClient.received(POST).at(-1)).toMatchObject({ creativeTypes }));
  }
});
