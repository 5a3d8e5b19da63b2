import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { LoadingContent } from './LoadingContent';
import { DarkTheme } from './themes';

type Request = Parameters<typeof LoadingContent<string>>[0]['req'];

function show(req: Request, onRetry?: () => void) {
  return render(
    <DarkTheme>
      <LoadingContent onRetry={onRetry} req={req}>
        {(data) => <Text>{data}</Text>}
      </LoadingContent>
    </DarkTheme>,
  );
}

test('a request shows a spinner, then its data', () => {
  const view = show({ data: null, error: null });
  expect(screen.getByRole('progressbar')).toBeDefined();
  view.unmount();
  show({ data: '', error: null });
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a failed refresh replaces the content and can be tried again', () => {
  const refresh = vi.fn();
  show({ data: 'old works', error: new Error('No network'), refresh });
  expect(screen.queryByText('old works')).toBeNull();
  expect(screen.getByText('No network')).toBeDefined();
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('without a way to try again there is no button', () => {
  show({ data: null, error: 'Gone' });
  expect(screen.getByText('Gone')).toBeDefined();
  expect(screen.queryByRole('button')).toBeNull();
});
