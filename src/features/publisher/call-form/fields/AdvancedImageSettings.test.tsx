import { act, fireEvent, screen } from '@testing-library/react';

import { Form } from '@/ui/controls/Form';

import { createCall } from '../../../../../test/orgs';
import { renderInScreen } from '../../../../../test/renderInScreen';
import { DEFAULT_EXTENSIONS } from '../callDefaults';
import { AdvancedImageSettings } from './AdvancedImageSettings';

test('what is refused in the closed section comes into view, and stays there', async () => {
  vi.useFakeTimers();
  const scrollToNode = vi.fn();
  const formRef = { current: null as { formSubmit: () => void } | null };
  renderInScreen(
    <Form
      defaultValues={createCall({ allowedExtensions: DEFAULT_EXTENSIONS })}
      formRef={formRef}
      onSubmit={() => ({ allowedExtensions: true })}
      scrollRef={{ current: { scrollToNode } }}
    >
      <AdvancedImageSettings />
    </Form>,
  );
  const title = screen.getByRole('button', { name: 'Advanced image settings', expanded: false });
  await act(async () => formRef.current!.formSubmit());
  screen.getByRole('checkbox', { name: 'JPG' });
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(scrollToNode).toHaveBeenCalledOnce();

  fireEvent.click(title);
  screen.getByRole('checkbox', { name: 'JPG' });
});
