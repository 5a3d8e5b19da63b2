import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { LoggedInSession } from '@/core/session/session';
import { navigationRef } from '@/navigation/navigationRefs';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { canEditAttachment } from './attachmentSensitiveContent';
import { getOverlaySize, SensitiveContentOverlay } from './SensitiveContentOverlay';
import { useSensitiveContentState } from './SensitiveContentProvider';

const SET_MARK = 'POST /v2/attachments/5/set-sensitive-content';

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
});

interface CoveredProps {
  readonly itemKey?: string;
  readonly width?: number;
  readonly onRefreshContent?: () => void;
}

function Covered({ itemKey = 'uuid-5', width = 300, onRefreshContent }: CoveredProps) {
  const state = useSensitiveContentState({ key: itemKey, hasSensitiveContent: true });
  return (
    <SensitiveContentOverlay
      {...state}
      content={{ id: 5, uploaderId: 7 }}
      onRefreshContent={onRefreshContent}
      showSensitive={state.alwaysShowSensitive || state.showSensitive}
      size={getOverlaySize(width)}
    />
  );
}

async function renderCovered(props: CoveredProps = {}, apiClient = new PretendApi()) {
  renderInApp(<Covered {...props} />, { apiClient });
  await wait(0);
}

async function press(name: string, role = 'button') {
  fireEvent.click(screen.getByRole(role, { name }));
  await wait(0);
  await wait(300);
}

test.each([
  [249, 'small'],
  [250, 'medium'],
  [499, 'medium'],
  [500, 'large'],
])('an area %i wide has the %s cover', (width, size) => {
  expect(getOverlaySize(width)).toBe(size);
});

test('the member uncovers a picture and covers it again', async () => {
  await renderCovered({ itemKey: 'uncovered' });
  expect(screen.getByText('Sensitive Content')).toBeTruthy();

  await press('Show');
  expect(screen.queryByText('Sensitive Content')).toBeNull();

  await press('Hide');
  expect(screen.getByText('Sensitive Content')).toBeTruthy();
});

test('a small cover has one button', async () => {
  await renderCovered({ width: 120 });
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['Show']);
});

test('the choice to show everything is made in the sheet, and leaves a badge that opens it again', async () => {
  await renderCovered();
  await press('Options');
  await press('Show All', 'switch');
  expect(localStorage.getItem('pelgraAlwaysShowSensitiveContent')).toBe('true');

  await press('Close sheet');
  expect(screen.queryByRole('button', { name: 'Show' })).toBeNull();
  await press('Sensitive Content');
  expect(screen.getByRole('switch', { name: 'Show All' }).getAttribute('aria-checked')).toBe('true');
});

test('the uploader clears the mark, and the picture is loaded again', async () => {
  const apiClient = new PretendApi().on(SET_MARK, {});
  const onRefreshContent = vi.fn();
  await renderCovered({ onRefreshContent }, apiClient);
  await press('Options');
  await press('Not sensitive?');
  await press('Not Sensitive Content');

  expect(apiClient.received(SET_MARK)).toEqual([{ hasSensitiveContent: false }]);
  expect(onRefreshContent).toHaveBeenCalledOnce();
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('nobody clears a mark where the picture could not be loaded again', async () => {
  await renderCovered();
  await press('Options');
  expect(screen.getByRole('button', { name: 'Learn more' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Not sensitive?' })).toBeNull();
});

const locked = new ApiError(
  new Response(),
  { status: 'userError', data: { errorType: 'workSensitiveContentLockedBySupport' } },
  { url: '' },
);

test('a mark that support has locked stays, and so does the sheet', async () => {
  const onRefreshContent = vi.fn();
  await renderCovered({ onRefreshContent }, new PretendApi().on(SET_MARK, locked));
  await press('Options');
  await press('Not sensitive?');
  await press('Not Sensitive Content');
  expect(screen.getByText('Not Allowed')).toBeTruthy();

  await press('OK');
  expect(screen.getByRole('dialog', { name: 'Sensitive Content' })).toBeTruthy();
  expect(onRefreshContent).not.toHaveBeenCalled();
});

test('after any other failure the member can write to support', async () => {
  vi.spyOn(console, 'warn').mockImplementationOnce(() => {}); // the report
  await renderCovered({ onRefreshContent: vi.fn() }, new PretendApi().on(SET_MARK, new Error('broken')));
  await press('Options');
  await press('Not sensitive?');
  await press('Not Sensitive Content');

  const dispatch = vi.fn();
  navigationRef.current = { dispatch } as never;
  fireEvent.click(screen.getByRole('button', { name: 'Contact Support' }));
  await wait(0);
  navigationRef.current = null;

  expect(dispatch.mock.lastCall?.[0]).toMatchObject({
    payload: {
      name: 'contact',
      params: { subject: 'Problem marking attachment as not sensitive (attachment 5)' },
    },
  });
});

describe('who may clear the mark of an attachment', () => {
  const { detail, ...member } = createSession();
  const rep: LoggedInSession = {
    ...member,
    detail: {
      ...detail,
      managedReps: [{ id: 1, title: 'Agent', managedProfile: { ...member.profile, id: 80 } }],
    },
  };

  test.each([
    { who: 'the uploader', session: createSession(), uploaderId: 7, gives: true },
    { who: 'who represents the uploader', session: rep, uploaderId: 80, gives: true },
    { who: 'staff', session: createSession({ securityLevel: 35 }), uploaderId: 80, gives: true },
    { who: 'another member', session: createSession(), uploaderId: 80, gives: false },
    { who: 'a visitor', session: {}, uploaderId: 7, gives: false },
    { who: 'a member, uploader unknown', session: createSession(), uploaderId: undefined, gives: false },
  ])('$who: $gives', ({ session, uploaderId, gives }) => {
    expect(canEditAttachment(session, { uploaderId })).toBe(gives);
  });
});
