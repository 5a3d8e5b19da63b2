import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { ApiError } from '@/core/api/ApiError';
import type { Session } from '@/core/session/session';
import { dropAllUnsentOf } from '@/core/storage/unsent';
import { createStore } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';
import type { StartSubmissionParams } from '@/domain/submissions/submission';
import * as paths from '@/navigation/paths/navigateToPath';

import { wait } from '../../../../test/drag';
import { ana, createSession } from '../../../../test/members';
import { createCall, moss, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { useStartSubmission } from './useStartSubmission';

vi.mock('@/domain/submissions/restrictedPublishers', () => ({
  isRestrictedPublisher: (id: number) => id === 507,
}));

afterEach(() => dropAllUnsentOf(ana.id));

const START = 'POST /v2/submissions';
const getUnfinished = (slug: string) => `GET /v2/profiles/${slug}/vela/unfinished-submissions/call-1`;
const SAVE_OPTION = 'POST /v2/submissions/77/set-pricing-option';
const params: StartSubmissionParams = {
  orgId: vela.id,
  orgSlug: 'vela',
  catSlug: 'call-1',
  pricingOptionId: null,
  isProOption: false,
  tzOffset: 60,
  buttonUsed: 'top',
  unfinishedSubmissionId: null,
};

type Options = Partial<Parameters<typeof useStartSubmission>[0]>;

function Starter({ options, pressed }: { options: Options; pressed: Partial<StartSubmissionParams> }) {
  const { startSubmission, startReq, modalContent } = useStartSubmission({
    orgSlug: 'vela',
    catSlug: 'call-1',
    ...options,
  });
  const [result, setResult] = useState('none');
  const start = () => void startSubmission({ ...params, ...pressed }).then((made) => setResult(String(made)));
  return (
    <>
      <button onClick={start} type="button">
        Start
      </button>
      <output>{`${startReq.loading ? 'busy' : (startReq.error?.name ?? 'idle')}, ${result}`}</output>
      {modalContent}
    </>
  );
}

interface Setting {
  readonly answer?: Parameters<PretendApi['on']>[1];
  readonly session?: Session;
  readonly publisher?: Profile;
  readonly options?: Options;
  readonly pressed?: Partial<StartSubmissionParams>;
}

function open({ answer, session, publisher = vela, options = {}, pressed = {} }: Setting = {}) {
  vi.useFakeTimers();
  const apiClient = new PretendApi()
    .on(START, answer ?? { submission: [createSubmission()] })
    .on(getUnfinished('ana'), { submission: [] })
    .on(getUnfinished('moss'), { submission: [] });
  const moves: unknown[] = [];
  const store = createStore({ profilesBySlug: { vela: { detail: {}, ...publisher } } });
  renderInApp(<Starter options={options} pressed={pressed} />, {
    apiClient,
    session,
    store,
    router: {
      navigate: ({ routeName, params: to }) => moves.push(['navigate', routeName, to]),
      replace: ({ routeName, params: to }) => moves.push(['replace', routeName, to]),
    },
  });
  return { apiClient, moves, state: () => screen.getByRole('status').textContent };
}

async function press(name: string | RegExp) {
  fireEvent.click(screen.getByRole('button', { name }));
  await wait(50);
}

const editor = {
  orgSlug: 'vela',
  catSlug: 'call-1',
  submissionId: 77,
  slug: 'ana',
  buttonUsed: 'top',
  groupId: null,
};

test('however often it is pressed, one start makes one submission and opens its editor', async () => {
  const { apiClient, moves, state } = open();
  fireEvent.click(screen.getByText('Start'));
  fireEvent.click(screen.getByText('Start'));
  await press('Start');
  expect(apiClient.received(START)).toEqual([{ ...params, submitterSlug: 'ana' }]);
  expect(moves).toEqual([['navigate', 'submit', editor]]);

  await wait(1000);
  expect(state()).toContain('idle');
});

const managedReps = [{ id: 1, managedProfile: moss, title: 'Booker' }];
const booker: Session = { ...createSession(), detail: { managedReps } };

test('who acts for an organisation chooses anew for every start', async () => {
  const { apiClient, moves, state } = open({ session: booker, options: { navAfterStart: false } });
  await press('Start');
  expect(state()).toBe('busy, none');
  await press('Cancel');
  expect([apiClient.received(START), state()]).toEqual([[], 'idle, false']);

  await press('Start');
  await press(/^Moss Models/);
  expect(apiClient.received(START)).toMatchObject([{ submitterSlug: 'moss' }]);
  expect([moves, state()]).toEqual([[], 'busy, true']);
});

test('a choice of profile leaves the start that it belongs to alone', async () => {
  const { apiClient, state } = open({ session: booker });
  await press('Start');
  fireEvent.click(screen.getByRole('button', { name: /^Ana Prado/ }));
  await press('Start');
  expect(apiClient.received(START)).toHaveLength(1);

  await wait(1000);
  expect(state()).toContain('idle');
  await press('Start');
  expect(screen.getByText('Start submission as')).toBeTruthy();
});

test.each([
  { who: 'who acts for an organisation', session: booker, slug: 'moss' },
  { who: 'who follows a link', pressed: { unfinishedSubmissionId: undefined }, slug: 'ana' },
])('$who goes on with what was begun', async ({ session, pressed, slug }) => {
  const { apiClient } = open({ session, pressed });
  apiClient.on(getUnfinished(slug), { submission: [createSubmission({ id: 5 })] });
  await press('Start');
  if (session) await press(/^Moss Models/);
  expect(apiClient.received(START)).toMatchObject([{ submitterSlug: slug, unfinishedSubmissionId: 5 }]);
});

const refuse = (status: string, data: object) => new ApiError(undefined, { status, data }, { url: '' });
test.each([
  {
    answer: refuse('userError', { errorType: 'submissionCategoryClosed' }),
    says: 'This call for work has closed',
  },
  { answer: refuse('unauthorized', { message: 'You are blocked' }), says: 'Submission not possible' },
  {
    answer: new ApiError(
      new Response(),
      undefined,
      { url: '' },
      new Error('"OwnerNoLongerTakingSubmissions..."'),
    ),
    says: 'This publisher is not currently accepting submissions',
  },
])('a refusal says "$says", once, and lets go of the button', async ({ answer, says }) => {
  const { moves, state } = open({ answer });
  await press('Start');
  expect(screen.getByText(says)).toBeTruthy();
  await press('Explore All Opportunities');
  expect(moves).toEqual([['navigate', 'get-published', { refreshKey: null }]]);
  expect([screen.queryByText(says), state()]).toEqual([null, 'idle, false']);
});

test('any other failure stands in the request, and the next press tries again', async () => {
  const { apiClient, state } = open({ answer: refuse('error', {}) });
  await press('Start');
  expect(state()).toBe('ApiAppError, false');
  await press('Start');
  expect(apiClient.received(START)).toHaveLength(2);
});

const detail = { city: { displayName: 'New York, NY, USA', country: 'US' } };
const publisher = { ...vela, id: 507, cityName: 'New York, NY', detail };

test('a publisher that takes its own country only takes all of it', async () => {
  const session = { ...createSession({ cityName: 'Austin, TX' }), detail: { city: detail.city } };
  const { moves } = open({ publisher, session });
  await press('Start');
  expect(moves).toEqual([['navigate', 'submit', editor]]);
});

test('an organisation is where its profile says, whatever the state behind its city', async () => {
  const agency = { ...moss, cityName: 'Austin, TX' };
  const session = { ...booker, detail: { managedReps: [{ ...managedReps[0]!, managedProfile: agency }] } };
  const { apiClient } = open({ publisher, session });
  apiClient.on('GET /v2/profiles/moss', { profile: [{ ...agency, detail }] });
  await press('Start');
  await press(/^Moss Models/);
  expect(apiClient.received(START)).toMatchObject([{ submitterSlug: 'moss' }]);
});

test('a publisher that takes its own country only is told of before anything is sent', async () => {
  const { apiClient, moves } = open({ publisher, options: { redirect: true, groupId: 'g' } });
  await press('Start');
  expect(screen.getByText('Submissions to Vela are currently restricted to United States')).toBeTruthy();
  await press('OK');
  expect(apiClient.received(START)).toEqual([]);
  expect(moves).toEqual([
    ['replace', 'category-detail', { orgSlug: 'vela', catSlug: 'call-1', groupId: 'g' }],
  ]);
});

const twoOptions = createCall({ pricingOptions: [createPricingOption(), createPricingOption({ id: 2 })] });
const undecided = { submission: [createSubmission({ category: twoOptions })] };

test('of several options the member takes one, and goes on even if that is not saved', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { apiClient, moves } = open({ answer: undecided });
  apiClient.on(SAVE_OPTION, new Error('offline'));
  await press('Start');
  expect(moves).toEqual([]);
  await press('Select: Option 2, Free');
  await wait(500);
  expect(apiClient.received(SAVE_OPTION)).toEqual([{ pricingOptionId: 2, isProOption: false }]);
  expect(moves).toEqual([['navigate', 'submit', editor]]);
});

test.each([
  { name: 'chosen on the page', answer: undecided, pressed: { pricingOptionId: 2 } },
  { name: 'paid for', answer: { submission: [createSubmission({ category: twoOptions, paid: true })] } },
])('an option that was $name is not asked for again', async (setting) => {
  const { moves } = open(setting);
  await press('Start');
  expect(moves).toEqual([['navigate', 'submit', editor]]);
});

test('who goes on with a submission sees which option it has', async () => {
  const [, pricingOption] = twoOptions.pricingOptions!;
  open({ answer: { submission: [createSubmission({ category: twoOptions, pricingOption })] } });
  await press('Start');
  expect(screen.getByRole('button', { name: 'Selected: Option 2, Free' })).toBeTruthy();
});

test('a visitor comes back from the login to the same start; what a link brought chooses nothing more', async () => {
  const go = vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
  const { state } = open({
    session: {},
    options: { groupId: 'g&pricingOptionId=9' },
    pressed: { pricingOptionId: 2, isProOption: true },
  });
  await press('Start');
  const target = new URL(go.mock.calls[0]![0], 'https://app.test').searchParams.get('target')!;
  const { pathname, searchParams } = new URL(target, 'https://app.test');
  expect(pathname).toBe('/vela/submissions/call-1/start');
  expect(searchParams.getAll('pricingOptionId')).toEqual(['2']);
  expect(Object.fromEntries(searchParams)).toMatchObject({
    isProOption: 'true',
    groupId: 'g&pricingOptionId=9',
  });
  expect(state()).toBe('idle, false');
});
