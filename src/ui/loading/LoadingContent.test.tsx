import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { ApiError } from '@/core/api/ApiError';
import { DarkTheme } from '@/ui/theme/themes';

import { LoadingContent } from './LoadingContent';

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

test('a failed refresh takes the place of the content, which lives on, and can be tried again', () => {
  const refresh = vi.fn();
  show({ data: 'old works', error: new Error('No network'), refresh });
  expect(getComputedStyle(screen.getByText('old works').parentElement!).display).toBe('none');
  expect(screen.getByText('No network')).toBeDefined();
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('what the service no longer shows is gone', () => {
  show({ data: 'old works', error: new ApiError(undefined, { status: 'notFound' } as never, { url: '' }) });
  expect(screen.queryByText('old works')).toBeNull();
});

test('without a way to try again there is no button', () => {
  show({ data: null, error: 'Gone' });
  expect(screen.getByText('Gone')).toBeDefined();
  expect(screen.queryByRole('button')).toBeNull();
});
