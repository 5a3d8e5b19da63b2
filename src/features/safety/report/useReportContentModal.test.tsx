import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ContextType } from 'react';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { useReportContentModal } from './useReportContentModal';

const REPORT = 'POST /v2/works/w1/report';

function Reporter({ onSubmit }: { readonly onSubmit: () => void }) {
  const [modal, toggle] = useReportContentModal({
    content: { type: 'work', context: createWork() },
    onSubmit,
  });
  return (
    <>
      <button onClick={toggle}>Open</button>
      {modal}
    </>
  );
}

test('a report that arrives after its sheet was closed still counts, and opens nothing', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const apiClient = new PretendApi().on(REPORT, answer);
  const onSubmit = vi.fn();
  const screenAbove = { addListener: () => () => {}, isFocused: () => true, getParent() {}, setOptions() {} };
  const navigation = screenAbove as unknown as ContextType<typeof NavigationContext>;
  renderInApp(
    <NavigationContext value={navigation}>
      <Reporter onSubmit={onSubmit} />
    </NavigationContext>,
    { apiClient, route: { name: 'work' } },
  );
  fireEvent.click(screen.getByText('Open'));
  fireEvent.click(await screen.findByRole('radio', { name: /^Other\b/ }));
  const details = screen.getAllByRole('textbox').at(-1)!;
  fireEvent.change(details, { target: { value: 'Hm' } });
  fireEvent.change(details, { target: { value: '' } });
  fireEvent.click(screen.getByRole('button', { name: 'Report' }));
  await waitFor(() => expect(apiClient.received(REPORT)).toHaveLength(1));
  expect(apiClient.received(REPORT)[0]).toMatchObject({ reportType: 'other', reportText: '' });

  fireEvent.click(screen.getByText('Open'));
  expect(screen.queryByRole('dialog')).toBeNull();
  await act(async () => resolve({}));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledOnce());
  expect(screen.queryByRole('dialog')).toBeNull();
});
