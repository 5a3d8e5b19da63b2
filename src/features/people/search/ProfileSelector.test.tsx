import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';

import { ana } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileSelector } from './ProfileSelector';

const iris = { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund' };
const nora = { ...ana, id: 12, slug: 'lund-studio', fullName: 'Nora Vik' };

const NAMES = 'GET /v2/profile-search/by-name';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const wait = (ms = 0) => act(() => vi.advanceTimersByTimeAsync(ms));
const getRows = () => screen.queryAllByRole('menuitem').map(({ textContent }) => textContent);
const hasCard = (name: string) => screen.queryByRole('link', { name }) !== null;

function renderSelector(props: Partial<ComponentProps<typeof ProfileSelector>>, api = new PretendApi()) {
  api.on(NAMES, { profile: [iris] }).on('GET /v2/profiles/lund-studio', { profile: [nora] });
  const onChange = vi.fn();
  const draw = (changed = props) => <ProfileSelector onChange={onChange} {...changed} />;
  const { rerender } = renderInApp(draw(), { apiClient: api });
  return { api, onChange, change: (changed: typeof props) => rerender(draw(changed)) };
}

async function type(text: string) {
  const field = screen.getByRole('textbox');
  act(() => field.focus());
  fireEvent.change(field, { target: { value: text } });
  await wait(200);
  await wait();
}

test('a slug leads the results, whatever the name behind it', async () => {
  const { api, onChange } = renderSelector({ searchBySlug: true });
  await type('lund-studio');
  expect(getRows()[0]).toContain('Nora Vik');
  await act(async () => void fireEvent.click(screen.getAllByRole('menuitem')[0]!));
  expect(onChange).toHaveBeenLastCalledWith(nora);
  expect(hasCard('Nora Vik')).toBe(true);

  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect(onChange).toHaveBeenLastCalledWith(null);
  expect(hasCard('Nora Vik')).toBe(false);

  const lookUps = () => api.requests.filter(({ path }) => path.startsWith('/v2/profiles/')).length;
  expect(lookUps()).toBe(1);
  await type('lu');
  await type('iris lund');
  expect(lookUps()).toBe(1); // too short, and two words
});

test('a profile given by its slug is loaded, and yields to a choice made meanwhile', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const api = new PretendApi().on('GET /v2/profiles/ana', answer);
  const onLoaded = vi.fn();
  const { onChange } = renderSelector({ defaultSlug: ' ana ', onLoaded }, api);
  await type('iris');
  await act(async () => void fireEvent.click(screen.getByRole('menuitem')));
  resolve({ profile: [ana] });
  await wait();
  expect(hasCard('Iris Lund')).toBe(true);
  expect(onLoaded).not.toHaveBeenCalled();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(iris);
});

test('a profile that is no longer asked for does not turn up', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const { change } = renderSelector(
    { defaultSlug: 'ana' },
    new PretendApi().on('GET /v2/profiles/ana', answer),
  );
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  change({});
  resolve({ profile: [ana] });
  await wait();
  expect(hasCard('Ana Prado')).toBe(false);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a typed name may stand for somebody new', async () => {
  const onSelectNewProfile = vi.fn();
  const { onChange } = renderSelector({ onSelectNewProfile });
  await type('mia');
  await act(async () => void fireEvent.click(screen.getAllByRole('menuitem').at(-1)!));
  expect(onSelectNewProfile).toHaveBeenCalledExactlyOnceWith('Mia');
  expect(onChange).not.toHaveBeenCalled();
});
