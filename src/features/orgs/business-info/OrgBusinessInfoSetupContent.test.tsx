import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { takesTouches } from '../../../../test/takesTouches';
import { OrgBusinessInfoSetupContent } from './OrgBusinessInfoSetupContent';

const SAVE = 'POST /v2/organizations/vela/update-info';
const editor = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: vela, title: 'Editor' }] },
};

function open() {
  const onContinue = vi.fn();
  const apiClient = new PretendApi().on('GET /v2/organizations/vela/org-info', { orgInfo: [] }).on(SAVE, {});
  const step = { editorSession: editor, navigating: false, onContinue, orgAccount: createSession(vela) };
  const { unmount } = renderInApp(<OrgBusinessInfoSetupContent {...step} />, { apiClient, session: editor });
  return { apiClient, onContinue, unmount };
}

test('who comes back to answers that were not sent can leave them for later, or send them', async () => {
  const first = open();
  fireEvent.change(await screen.findByPlaceholderText('Full legal name of owner'), {
    target: { value: 'Ana Prado' },
  });
  fireEvent.click(screen.getByText('Later')); // a change: it would seem to be sent
  expect(first.onContinue).not.toHaveBeenCalled();
  first.unmount();

  const { apiClient, onContinue } = open();
  expect(await screen.findByDisplayValue('Ana Prado')).toBeTruthy();
  await act(async () => {}); // the step has heard of it
  fireEvent.click(screen.getByText('Later'));
  expect(onContinue).toHaveBeenCalledOnce();
  const saving = createDelayedAnswer();
  apiClient.on(SAVE, saving.answer);
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() =>
    expect(apiClient.received(SAVE)).toMatchObject([{ orgInfo: { ownerName: 'Ana Prado' } }]),
  );
  expect(takesTouches(screen.getByDisplayValue('Ana Prado'))).toBe(false); // a correction would not go out
  saving.resolve({});
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(2));
});
