import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { setAppVisible } from '../../../../test/appVisibility';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import type { WebsiteLink, WebsiteSettingsRecord } from '../websiteSettings';
import { WebsiteLinksCustomizer } from './WebsiteLinksCustomizer';

const settings = { id: 5, enabled: false, domainName: null } as WebsiteSettingsRecord;
const LIST = 'GET /v2/websites/by-slug/ana';
const CREATE = 'POST /v2/websites/5/links';

const shop: WebsiteLink = {
  id: 41,
  websiteId: 5,
  title: 'Shop',
  url: 'https://vela.example/shop',
  description: null,
  emoji: null,
  icon: null,
  sortOrder: 0,
  enabled: true,
  dateCreated: 1,
};

const pelgraProfile = { ...shop, id: 50, title: 'My Pelgra Profile', url: 'https://www.pelgra.com/ana' };

/** Keeps the links that it is sent. Its list may fail at first. */
function show(stored: readonly WebsiteLink[] = [], ...failures: ApiError[]) {
  let links = [...stored];
  const api = new PretendApi();
  const answer = () => {
    const failure = failures.shift();
    if (failure) throw failure;
    return { websiteLink: links };
  };
  api.on(LIST, answer).on(CREATE, () => {
    const sent = api.received(CREATE).at(-1) as WebsiteLink;
    links = [...links, { ...sent, id: 50 + links.length, websiteId: 5 }];
    return {};
  });
  renderInApp(
    <WebsiteLinksCustomizer
      contact={{ instagram: 'ana' }}
      oldSlug="anaprado"
      profileSlug="ana"
      settings={settings}
    />,
    {
      apiClient: api,
    },
  );
  return api;
}

test('the first change keeps all suggestions, and a second one meanwhile doubles none', async () => {
  const api = show();
  fireEvent.click(await screen.findByRole('switch', { name: 'Show My Instagram' }));
  fireEvent.click(screen.getByRole('switch', { name: 'Show My Pelgra Profile' }));
  await waitFor(() => expect(api.asked(LIST)).toHaveLength(4)); // at first, before the first change, after each
  expect(api.received(CREATE)).toMatchObject([
    { title: 'My Pelgra Profile', enabled: false },
    { title: 'My Instagram', enabled: false },
  ]);
});

test('suggestions that a colleague was the first to keep are not doubled, and one that they removed stays away', async () => {
  const UPDATE = 'POST /v2/websites/5/links/60';
  const instagram = { ...shop, id: 60, title: 'My Instagram', url: 'https://www.instagram.com/ana/' };
  const api = show();
  await screen.findByText('My Pelgra Profile');
  api.on(UPDATE, {}).on(LIST, { websiteLink: [{ ...instagram, description: 'Daily' }] });
  fireEvent.click(screen.getByRole('switch', { name: 'Show My Instagram' }));
  await waitFor(() => expect(screen.queryByText('My Pelgra Profile')).toBeNull());
  await waitFor(() => expect(api.received(UPDATE)).toMatchObject([{ description: 'Daily', enabled: false }]));
  expect(api.received(CREATE)).toEqual([]);
});

test('whoever comes back to the app sees what others did, and writes on about a suggestion that they stored', async () => {
  const UPDATE = 'POST /v2/websites/5/links/60';
  const api = show().on(UPDATE, {});
  fireEvent.click(await screen.findByText('My Instagram'));
  const title = await screen.findByRole('textbox', { name: 'Title' });
  const instagram = { ...shop, id: 60, title: 'My Instagram', url: 'https://www.instagram.com/ana/' };
  api.on(LIST, { websiteLink: [shop, instagram] });
  setAppVisible(false);
  setAppVisible(true);
  await screen.findByText('Shop');
  expect(screen.queryByText('My Pelgra Profile')).toBeNull(); // they removed it

  fireEvent.change(title, { target: { value: 'Behind the scenes' } });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(api.received(UPDATE)).toMatchObject([{ title: 'Behind the scenes' }]));
});

test.each([
  { what: 'removed the link', list: { websiteLink: [] }, says: 'This link has been removed meanwhile' },
  {
    what: 'removed the member from the team',
    list: new ApiError(new Response(), { status: 'unauthorized' }, { url: '' }),
    says: 'Your account does not give access to this.',
  },
])('who switches a link after a colleague $what is told so', async ({ list, says }) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of it
  const api = show([shop]);
  const control = await screen.findByRole('switch', { name: 'Show Shop' });
  api.on(LIST, list);
  fireEvent.click(control);
  expect((await screen.findAllByText(says)).length).toBeGreaterThan(0);
  expect(screen.queryByText(/try again/)).toBeNull();
});

test('links to the member’s own pages take a new username, and no others do', async () => {
  const moved = [
    { ...shop, id: 50, title: 'My Pelgra Profile', url: 'https://www.pelgra.com/anaprado' },
    { ...shop, id: 51, title: 'My Website', url: 'https://anaprado.sites.pelgra.com' },
    { ...shop, id: 53, title: 'All my photos', url: 'https://pelgra.com/AnaPrado/' },
  ];
  const others = [
    shop,
    { ...shop, id: 52, title: 'My Instagram', url: 'https://www.instagram.com/anaprado' },
  ];
  const api = show([...moved, ...others]);
  const updates = moved.map(({ id }) => `POST /v2/websites/5/links/${id}`);
  for (const update of updates) api.on(update, {});
  await screen.findByText('Shop');
  expect(updates.flatMap((update) => api.received(update))).toEqual([
    { ...moved[0], url: 'https://www.pelgra.com/ana' },
    { ...moved[1], url: 'https://ana.sites.pelgra.com/' },
    { ...moved[2], url: 'https://www.pelgra.com/ana' },
  ]);
});

test('a switch that could not be kept goes back', async () => {
  const api = show([shop]);
  api.on('POST /v2/websites/5/links/41', new Error('offline'));
  const isOn = () => screen.getByRole('switch', { name: 'Show Shop' }).getAttribute('aria-checked');
  fireEvent.click(await screen.findByRole('switch', { name: 'Show Shop' }));
  expect(isOn()).toBe('false');
  await waitFor(() => expect(isOn()).toBe('true'));
});

test('an added link takes its title from its page, before all others', async () => {
  const lookUp = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ status: 'notFound' }));
  lookUp.mockResolvedValueOnce(Response.json({ status: 'success', title: 'Vela, issue 3' }));
  onTestFinished(() => lookUp.mockRestore());
  const api = show([shop]);
  fireEvent.click(await screen.findByText('Add New Link'));
  fireEvent.change(await screen.findByRole('textbox', { name: 'URL' }), {
    target: { value: 'vela.example/3' },
  });
  fireEvent.click(screen.getByRole('button', { name: 'Add' }));
  expect(await screen.findByText(/Link does not appear to be valid/)).toBeTruthy();
  expect(api.received(CREATE)).toEqual([]);

  fireEvent.click(screen.getByRole('button', { name: 'Add' }));
  expect(await screen.findByText('Vela, issue 3')).toBeTruthy();
  expect(api.received(CREATE)).toMatchObject([
    { title: 'Vela, issue 3', url: 'https://vela.example/3', sortOrder: -2 },
  ]);
});

test('suggestions whose answer got lost are kept once', async () => {
  const api = show();
  const stored: WebsiteLink[] = [];
  api
    .on(LIST, () => ({ websiteLink: stored }))
    .on('POST /v2/websites/5/links/50', {})
    .on(CREATE, () => {
      stored.push({ ...(api.received(CREATE).at(-1) as WebsiteLink), id: 50 + stored.length, websiteId: 5 });
      if (stored.length === 1) throw new ApiError(undefined, undefined, { url: '' });
      return {};
    });
  fireEvent.click(await screen.findByRole('switch', { name: 'Show My Instagram' }));
  await waitFor(() => expect(stored).toHaveLength(2));
  expect(stored).toMatchObject([{ title: 'My Pelgra Profile' }, { title: 'My Instagram', enabled: false }]);
});

/** The service takes only some links of a first change; then the page is closed. */
async function breakOff(takenCount: number) {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of it
  const api = show();
  api.on(CREATE, () => {
    if (api.received(CREATE).length > takenCount) throw new Error('offline');
    return {};
  });
  fireEvent.click(await screen.findByRole('switch', { name: 'Show My Instagram' }));
  await screen.findByText(/went wrong/);
  cleanup();
}

test('suggestions that a first change could not keep any more are there at the next visit, and kept then', async () => {
  await breakOff(1);
  const later = show([pelgraProfile], new ApiError(undefined, undefined, { url: '' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('My Instagram')).toBeTruthy();
  await waitFor(() =>
    expect(later.received(CREATE)).toMatchObject([{ title: 'My Instagram', enabled: true }]),
  );
  cleanup();

  const last = show([pelgraProfile]); // a colleague removed it since then
  await screen.findByText('My Pelgra Profile');
  expect(screen.queryByText('My Instagram')).toBeNull();
  expect(last.received(CREATE)).toEqual([]);
});

test('a suggestion that others have kept and removed since a first change broke off stays away', async () => {
  await breakOff(0);
  const later = show([{ ...shop, id: 60, title: 'My Instagram', url: 'https://www.instagram.com/ana/' }]);
  await screen.findByText('My Instagram');
  await act(async () => {});
  expect(screen.queryByText('My Pelgra Profile')).toBeNull();
  expect(later.received(CREATE)).toEqual([]);
});

test('a link whose answer got lost is there once, though its form was closed meanwhile', async () => {
  const add = async () => {
    fireEvent.click(await screen.findByText('Add New Link'));
    const field = await screen.findByRole('textbox', { name: 'URL' });
    fireEvent.change(field, { target: { value: 'instagram.com/vela/' } });
    fireEvent.click(screen.getByRole('button', { name: 'Add' }));
  };
  const api = show([shop]).on(CREATE, new ApiError(undefined, undefined, { url: '' }));
  await add();
  const [sent] = await waitFor(() => {
    expect(api.received(CREATE)).toHaveLength(1);
    return api.received(CREATE) as WebsiteLink[];
  });
  await screen.findByText(/check your connection/);
  cleanup();

  const later = show([shop, { ...sent!, id: 42, websiteId: 5 }]).on('POST /v2/websites/5/links/42', {});
  await add();
  await waitFor(() => expect(screen.queryByRole('textbox', { name: 'URL' })).toBeNull());
  expect(later.received(CREATE)).toEqual([]);
});

test('a deleted suggestion is the only one that is not kept', async () => {
  const api = show();
  fireEvent.click(await screen.findByText('My Instagram'));
  fireEvent.click(await screen.findByRole('button', { name: 'Delete Link' }));
  await screen.findByText('Delete this link?');
  fireEvent.click(screen.getAllByRole('button', { name: 'Delete Link' }).at(-1)!);
  await waitFor(() => expect(screen.queryByText('My Instagram')).toBeNull());
  expect(api.received(CREATE)).toMatchObject([{ title: 'My Pelgra Profile' }]);
});

test('what is written about a suggestion is kept, though a switch has stored it meanwhile', async () => {
  const api = show().on('POST /v2/websites/5/links/51', {});
  fireEvent.click(await screen.findByRole('switch', { name: 'Show My Pelgra Profile' }));
  fireEvent.click(screen.getByText('My Instagram'));
  const title = await screen.findByRole('textbox', { name: 'Title' });
  await waitFor(() => expect(api.asked(LIST)).toHaveLength(3));

  fireEvent.change(title, { target: { value: 'Behind the scenes' } });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(screen.queryByRole('textbox', { name: 'Title' })).toBeNull());
  expect(api.received('POST /v2/websites/5/links/51')).toMatchObject([{ title: 'Behind the scenes' }]);
});

test('a link that is being typed outlasts a list that could not be loaded again', async () => {
  const reload = createDelayedAnswer();
  const api = show([shop]);
  api.on('POST /v2/websites/5/links/41', () => {
    api.on(LIST, reload.answer);
    return {};
  });
  fireEvent.click(await screen.findByRole('switch', { name: 'Show Shop' }));
  fireEvent.click(screen.getByText('Add New Link'));
  fireEvent.change(await screen.findByRole('textbox', { name: 'URL' }), {
    target: { value: 'ana.example/book' },
  });
  await waitFor(() => expect(api.asked(LIST)).toHaveLength(3));

  reload.reject(new ApiError(undefined, undefined, { url: '' }));
  await screen.findByText(/check your connection/);
  expect(screen.queryByDisplayValue('ana.example/book')).toBeTruthy();
});

test('a link that was removed elsewhere goes from the list, and counts as deleted', async () => {
  const missing = new ApiError(new Response(), { status: 'notFound' }, { url: '' });
  const api = show([shop]);
  api.on('DELETE /v2/websites/5/links/41', missing);
  fireEvent.click(await screen.findByText('Shop'));
  fireEvent.click(await screen.findByRole('button', { name: 'Delete Link' }));
  api.on(LIST, { websiteLink: [] });
  await screen.findByText('Delete this link?');
  fireEvent.click(screen.getAllByRole('button', { name: 'Delete Link' }).at(-1)!);
  await waitFor(() => expect(screen.queryByText('Shop')).toBeNull());
  expect(screen.queryByRole('alert')).toBeNull();
});

test('another title leaves the description that a colleague has written meanwhile', async () => {
  const UPDATE = 'POST /v2/websites/5/links/41';
  const api = show([shop]);
  fireEvent.click(await screen.findByText('Shop'));
  fireEvent.change(await screen.findByRole('textbox', { name: 'Title' }), { target: { value: 'Prints' } });
  api.on(UPDATE, {}).on(LIST, { websiteLink: [{ ...shop, description: 'Signed', enabled: false }] });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() =>
    expect(api.received(UPDATE)).toMatchObject([{ title: 'Prints', description: 'Signed', enabled: false }]),
  );
});
