import { act, fireEvent, render, screen } from '@testing-library/react';
import { isValidElement, type ReactNode } from 'react';
import { Text } from 'react-native';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Work } from '@/domain/works/work';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { getTextContentWithEmbeds } from './getTextContentWithEmbeds';
import { TextContentContext } from './TextContentContext';
import { TextWithLinks } from './TextWithLinks';

const APP = 'https://www.pelgra.com';

/** A link or a card by the address that it opens. */
const getUrl = (node: ReactNode) => (isValidElement<{ url: string }>(node) ? `<${node.props.url}>` : node);

test.each([
  { body: 'See vela.com now', nodes: ['See ', '<http://vela.com>', ' now'] },
  { body: 'ana@vela.com', nodes: ['<mailto:ana@vela.com>'] },
  { body: 'Write to ana@vela.com.', nodes: ['Write to ', '<mailto:ana@vela.com>', '.'] },
  { body: '(more: vela.com/a), or', nodes: ['(more: ', '<http://vela.com/a>', '), or'] },
  { body: 'الموقع vela.com، هنا', nodes: ['الموقع ', '<http://vela.com>', '، هنا'] },
  { body: 'vela.com/a_(b)!', nodes: ['<http://vela.com/a_(b)>', '!'] },
  { body: '(vela.com/a_(b)).', nodes: ['(', '<http://vela.com/a_(b)>', ').'] },
  { body: 'https://vela.com/a@b', nodes: ['<https://vela.com/a@b>'] },
  { body: 'tiktok.com/@ana', nodes: ['<http://tiktok.com/@ana>'] },
  { body: ` ${APP}/ana  hello `, before: `<${APP}/ana>`, nodes: ['hello'] },
  { body: `${APP}/ana😍`, before: `<${APP}/ana>`, nodes: ['😍'] },
  { body: ` ${APP}/ana  hello `, trim: false, nodes: [' ', `<${APP}/ana>`, '  hello '] },
  {
    body: `${APP}/ana and ${APP}/works/a1`,
    before: `<${APP}/ana>`,
    nodes: ['and'],
    after: `<${APP}/works/a1>`,
  },
  { body: `look: ${APP}/ana here`, nodes: ['look: ', `<${APP}/ana>`, ' here'] },
  { body: `${APP}/vela/submissions/summer`, before: `<${APP}/vela/submissions/summer>`, nodes: [] },
  { body: `${APP}/feed`, nodes: [`<${APP}/feed>`] }, // no profile can have this name
  { body: `${APP}.example/ana`, nodes: [`<${APP}.example/ana>`] },
  { body: 'http://www.pelgra.com/ana', nodes: ['<http://www.pelgra.com/ana>'] },
  { body: `${APP}/%E0%A4%A`, nodes: [`<${APP}/%E0%A4%A>`] },
])('"$body" (trim: $trim)', ({ body, trim = true, before = null, nodes, after = null }) => {
  const content = getTextContentWithEmbeds({ body, trim, allowEmbeds: true });
  expect({
    before: getUrl(content.beforeEmbed),
    nodes: content.textNodes.map(getUrl),
    after: getUrl(content.afterEmbed),
  }).toEqual({ before, nodes, after });
});

test('a text without embeds has none', () => {
  const { beforeEmbed, textNodes } = getTextContentWithEmbeds({ body: `${APP}/ana` });
  expect([beforeEmbed, ...textNodes.map(getUrl)]).toEqual([null, `<${APP}/ana>`]);
});

test('a link opens its address and tells the text around it; other schemes stay shut', () => {
  const onPressLink = vi.fn();
  globalThis.pelgraOpenedAddresses = [];
  vi.spyOn(window, 'open').mockReturnValue(null);
  render(
    <TextContentContext value={{ onPressLink }}>
      <TextWithLinks body="vela.com javascript://a.io/http://b" />
    </TextContentContext>,
  );
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  expect(globalThis.pelgraOpenedAddresses).toEqual(['http://vela.com']);
  expect(onPressLink).toHaveBeenCalledTimes(2);
});

test('3,000 characters without a space are drawn at once', () => {
  const draw = () =>
    render(
      <Text>
        <TextWithLinks body={'a'.repeat(3000)} />
      </Text>,
    );
  draw().unmount();
  const started = performance.now();
  draw();
  expect(performance.now() - started).toBeLessThan(1000); // `npm run bench` holds the limit of 50
});

describe('cards', () => {
  const work = { slug: 'a1', credits: [], width: 2, height: 3, uploaderProfileId: 7 } as Partial<Work>;
  const showCard = async (path: string, apiClient: PretendApi, store = createStore(getEmptyStoreState())) => {
    const { beforeEmbed } = getTextContentWithEmbeds({ body: APP + path, allowEmbeds: true });
    renderInApp(beforeEmbed, { apiClient, store });
    await act(async () => {});
    return store;
  };

  test('a work is fetched once and kept for all', async () => {
    const apiClient = new PretendApi().on('GET /v2/works/a1', { work: [work] });
    const store = await showCard('/works/a1', apiClient);
    expect(screen.getByRole('link', { name: 'Photo' })).toBeTruthy();
    expect(store.getState().worksBySlug?.a1).toEqual(work);

    await showCard('/works/a1', apiClient, store);
    expect(apiClient.requests).toHaveLength(1);
  });

  test('a work opens also for who keeps it out of their own portfolio', async () => {
    const hidden = createWork({ credits: [createCredit({ showInPortfolio: false })] });
    await showCard('/works/w1', new PretendApi().on('GET /v2/works/w1', { work: [hidden] }));
    expect(screen.getByRole('link', { name: /^Photo/ })).toBeTruthy();
    expect(screen.queryByText('Hidden')).toBeNull();
  });

  test('a stored profile shows at once, with its best work', async () => {
    const apiClient = new PretendApi().on('GET /v2/profiles/ana/hot-works', { work: [work] });
    const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ana } });
    await showCard('/ana', apiClient, store);
    expect(screen.getByRole('link', { name: 'Ana Prado' }).querySelectorAll('img')).toHaveLength(1);
    expect(apiClient.requests).toHaveLength(1);
  });

  test('a card that cannot be loaded says so', async () => {
    await showCard('/vela/submissions/summer', new PretendApi());
    expect(screen.getByRole('alert')).toBeTruthy();
  });

  test('a contact address keeps its subject', async () => {
    await showCard('/contact?subject=Prints', new PretendApi());
    expect(screen.getByRole('link', { name: 'Contact Support' })).toBeTruthy();
  });
});
