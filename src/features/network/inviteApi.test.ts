import { PretendApi } from '../../../test/PretendApi';
import { createProfileInvite, fetchInvite, fetchInvitesSentToProfiles } from './inviteApi';

const CREATE = 'POST /v2/profiles/ben/create-invite';
const SENT = 'POST /v2/profiles/ana/invites-sent-to-profiles';

test('a new invite is registered, then its picture is asked for', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const logged = vi.spyOn(console, 'log').mockImplementation(() => {});
  const invite = { slug: 'ben', inviteToken: 'abc', forProfileSlug: 'ana', inviteMethod: 'link' };
  await expect(createProfileInvite(new PretendApi(), invite)).rejects.toThrow();
  expect(fetched).not.toHaveBeenCalled();

  const apiClient = new PretendApi().on(CREATE, {});
  await createProfileInvite(apiClient, invite);
  expect(apiClient.received(CREATE)).toEqual([{ token: 'abc', method: 'link', forProfileSlug: 'ana' }]);
  expect(fetched).toHaveBeenCalledWith(expect.stringMatching(/\/app-api\/invite-image\/abc$/));
  await vi.waitFor(() => expect(logged).toHaveBeenCalled());
});

test('a link may lead to no invite, a list of invites may be empty but not missing', async () => {
  const apiClient = new PretendApi().on('GET /v2/invites/gone', { invite: [] }).on(SENT, { invite: [] });
  expect(await fetchInvite(apiClient, { inviteToken: 'gone' })).toBeNull();
  const query = { forProfileSlug: 'ana', profileIds: [1] };
  expect(await fetchInvitesSentToProfiles(apiClient, query)).toEqual([]);
  await expect(fetchInvitesSentToProfiles(apiClient.on(SENT, {}), query)).rejects.toThrow('Missing invites');
});
