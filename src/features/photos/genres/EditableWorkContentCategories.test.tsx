import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { EditableWorkContentCategories } from './EditableWorkContentCategories';

type Props = Partial<ComponentProps<typeof EditableWorkContentCategories>>;

async function renderEditor(props: Props = {}) {
  const onChange = vi.fn();
  function Editor() {
    const [work, setWork] = useState({ slugs: props.slugs ?? [], primarySlug: props.primarySlug ?? null });
    return (
      <EditableWorkContentCategories
        aggContentCategories={{ primary: [], secondary: [] }}
        classificationProbabilities={[]}
        contextualContentCategorySlug={null}
        forProfileSlug="ana"
        workImageInfo={{ uuid: 'a', extension: 'jpg', width: 10, height: 10 }}
        {...props}
        {...work}
        onChange={(slugs, primarySlug) => {
          onChange(slugs, primarySlug);
          setWork({ slugs, primarySlug });
        }}
      />
    );
  }
  const apiClient = new PretendApi()
    .on('GET /v2/works/content-categories/top', { contentCategoryContentCountsDetail: [] })
    .on('GET /v2/profiles/ana/latest-works', { work: [] })
    .on('GET /v2/profiles/ana/private-works', { work: [] })
    .on('GET /v2/profiles/ana/submissions-credited-on/top-content-categories', { contentCategory: [] });
  renderInApp(<Editor />, { apiClient });
  await act(async () => {});
  return onChange;
}

beforeEach(() => void vi.useFakeTimers());

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a genre comes first; then keywords, known and new', async () => {
  const onChange = await renderEditor({ slugs: ['global-feed'] });
  expect(screen.queryByPlaceholderText('Add other keywords')).toBeNull();
  press('+ Beauty');
  expect(onChange).toHaveBeenLastCalledWith(['global-feed'], 'beauty');

  press('+ Hair');
  expect(onChange).toHaveBeenLastCalledWith(['global-feed', 'hair'], 'beauty');
  expect(screen.queryByRole('button', { name: '+ Hair' })).toBeNull();

  fireEvent.focus(screen.getByPlaceholderText('Add other keywords'));
  fireEvent.change(screen.getByPlaceholderText('Add other keywords'), { target: { value: 'Moody light' } });
  await act(() => vi.advanceTimersByTimeAsync(200));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Moody Light' }));
  expect(onChange).toHaveBeenLastCalledWith(['global-feed', 'hair', 'moody-light'], 'beauty');

  const fresh = screen.getByPlaceholderText<HTMLInputElement>('Add other keywords');
  expect(fresh.value).toBe('');
  await act(() => vi.advanceTimersByTimeAsync(32));
  expect(document.activeElement).toBe(fresh);

  press('Remove Hair');
  expect(onChange).toHaveBeenLastCalledWith(['global-feed', 'moody-light'], 'beauty');
  expect(screen.queryByRole('button', { name: /global/i })).toBeNull();
});

test('the old genre leaves the tags when another one, or none, takes its place', async () => {
  const onChange = await renderEditor({ slugs: ['fashion', 'noir'], primarySlug: 'fashion' });
  fireEvent.focus(screen.getByPlaceholderText('Fashion'));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Men' }));
  expect(onChange).toHaveBeenLastCalledWith(['noir'], 'men');

  press('Clear');
  expect(onChange).toHaveBeenLastCalledWith(['noir'], null);
  press('Remove Noir'); // still possible without a genre
  expect(onChange).toHaveBeenLastCalledWith([], null);
});
