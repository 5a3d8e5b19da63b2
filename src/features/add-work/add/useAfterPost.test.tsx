import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { useAfterPost } from './useAfterPost';

test.each([
  { who: 'waits', isFocused: true, leadsTo: [[expect.objectContaining({ routeName: 'my-profile-screen' })]] },
  { who: 'has left meanwhile', isFocused: false, leadsTo: [] },
])('photos are posted though no team can be looked for: who $who', async ({ isFocused, leadsTo }) => {
  const lookup = createDelayedAnswer();
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/latest-works', lookup.answer);
  const navigate = vi.fn();
  let isInFront = true;
  let leadOn!: ReturnType<typeof useAfterPost>;
  function Screen() {
    leadOn = useAfterPost();
    return null;
  }
  renderInApp(<Screen />, { apiClient, router: { navigate, isFocused: () => isInFront } });

  const session = createSession();
  const posted = { forProfileSession: session, editorSession: session, workCount: 1, profilesCredited: 1 };
  const end = leadOn(posted);
  isInFront = isFocused;
  lookup.reject(new Error('Bad gateway'));
  await end;
  expect(navigate.mock.calls).toEqual(leadsTo);
});
