import { fireEvent, screen, waitFor, within } from '@testing-library/react';

import { DEFAULT_TEMPLATE_SETTINGS } from '@/domain/websites/websiteTemplateSettings';
import * as measure from '@/platform/measure';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import type { WebsiteSettingsRecord } from '../websiteSettings';
import { WebsiteSettings } from './WebsiteSettings';

vi.mock('@/platform/WebPage', () => ({ WebPage: () => <div title="preview" /> }));

const SETTINGS = 'GET /v2/websites/by-slug/ana';
const SWITCH = 'POST /v2/websites/by-slug/ana/set-enabled';
const website: WebsiteSettingsRecord = {
  ...DEFAULT_TEMPLATE_SETTINGS,
  id: 5,
  enabled: true,
  bioLinksEnabled: true,
  domainName: null,
  domainNameStatus: 'none',
};

beforeEach(() => {
  const rebuild = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  return () => {
    rebuild.mockRestore();
  };
});

function show(settings: WebsiteSettingsRecord | null, params = {}) {
  const api = new PretendApi().on(SETTINGS, { websiteSettings: settings ? [settings] : [] });
  const replaceParams = vi.fn();
  const onRefresh = vi.fn(() => Promise.resolve());
  renderInApp(<WebsiteSettings onRefresh={onRefresh} session={createSession()} />, {
    apiClient: api,
    route: { name: 'settings-detail', params: { section: 'website', ...params } },
    router: { replaceParams },
  });
  return { api, replaceParams, onRefresh };
}

const openedModals = ({ replaceParams }: ReturnType<typeof show>) =>
  replaceParams.mock.calls.map(([params]) => (params as { modal: unknown }).modal);

test('the first activation makes a website and opens its customizer', async () => {
  const view = show(null);
  view.api.on(SWITCH, () => {
    view.api.on(SETTINGS, { websiteSettings: [{ ...website, bioLinksEnabled: false }] });
    return {};
  });
  fireEvent.click((await screen.findAllByText('Activate'))[0]!);
  await waitFor(() => expect(openedModals(view)).toEqual(['customizeWebsite']));
  expect(view.api.received(SWITCH)).toEqual([{ enabled: true }]);
  expect(view.onRefresh).toHaveBeenCalledOnce();
  expect(await screen.findByText('Advanced Features')).toBeTruthy();
});

test('a failed activation is told, and the customizer opens all the same', async () => {
  const view = show(null);
  view.api.on(SWITCH, new Error('offline'));
  fireEvent.click((await screen.findAllByText('Activate'))[0]!);
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(openedModals(view)).toEqual(['customizeWebsite']);
});

test('the old template has no page of links: a new one comes first', async () => {
  const view = show({ ...website, template: 'legacy' });
  expect(await screen.findAllByText('Deactivate')).toHaveLength(1);
  fireEvent.click(screen.getByText('Activate'));
  const question = await screen.findByRole('dialog', { name: 'Theme Update Required' });
  fireEvent.click(within(question).getByText('Choose New Theme'));
  await waitFor(() => expect(openedModals(view)).toEqual(['customizeWebsite']));
});

test('the preview of the links is loaded again once the website is off, which they led to', async () => {
  const layout = vi.spyOn(measure, 'getLayout').mockReturnValue({ x: 0, y: 0, width: 124, height: 248 });
  onTestFinished(() => layout.mockRestore());
  const { api } = show(website);
  const getPreview = () => screen.getAllByTitle('preview').at(-1);
  fireEvent.click(await screen.findByRole('button', { name: 'Deactivate, Website' }));
  const question = await screen.findByRole('dialog');
  const before = getPreview();
  api.on(SWITCH, {}).on(SETTINGS, { websiteSettings: [{ ...website, enabled: false }] });
  fireEvent.click(within(question).getByText('Deactivate Website'));
  await screen.findByText('Not activated');
  expect(getPreview()).not.toBe(before);
});

test.each([
  { domainName: null, domainNameStatus: 'none', sees: 'Get a .com', address: /^ana\.sites/ },
  {
    domainName: 'ana.example',
    domainNameStatus: 'pending',
    sees: 'Activation in progress',
    address: /^ana\.sites/,
  },
  { domainName: 'ana.example', domainNameStatus: 'active', sees: 'Manage Domain', address: /^ana\.example$/ },
])(
  'with the domain $domainName ($domainNameStatus) a member sees "$sees"',
  async ({ sees, address, ...domain }) => {
    show({ ...website, ...domain });
    expect((await screen.findAllByText(sees)).length).toBeGreaterThan(0);
    expect(screen.getByText(address)).toBeTruthy();
    expect(screen.queryByText('Activation in progress') !== null).toBe(sees === 'Activation in progress');
  },
);

test('who chooses a colour keeps the template that a colleague has chosen meanwhile', async () => {
  const LOOK = 'POST /v2/websites/by-slug/ana/template-settings';
  const { api } = show({ ...website, template: 'elegant' }, { modal: 'customizeWebsite' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Black' }));
  api
    .on(LOOK, {})
    .on(SETTINGS, { websiteSettings: [{ ...website, template: 'minimalist', gridSize: 'jumbo' }] });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() =>
    expect(api.received(LOOK)).toMatchObject([{ template: 'minimalist', gridSize: 'jumbo', color1: '#000' }]),
  );
});
