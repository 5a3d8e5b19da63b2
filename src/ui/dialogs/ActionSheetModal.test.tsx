import { fireEvent, screen } from '@testing-library/react';

import { wait } from '../../../test/drag';
import { renderInScreen } from '../../../test/renderInScreen';
import { Text } from '../theme/Text';
import { ActionSheetItem, ActionSheetModal } from './ActionSheetModal';
import { ContentModal } from './ContentModal';

beforeEach(() => {
  vi.useFakeTimers();
});

test.each([
  { closeSheet: undefined, calls: ['close', 'action'] },
  { closeSheet: false, calls: ['action'] },
])('an item with closeSheet $closeSheet does $calls', async ({ closeSheet, calls }) => {
  const done: string[] = [];
  renderInScreen(
    <ActionSheetModal onClose={() => done.push('close')}>
      <ActionSheetItem closeSheet={closeSheet} onSelect={() => done.push('action')}>
        Copy
      </ActionSheetItem>
    </ActionSheetModal>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Copy' }));
  expect(done).toEqual(calls.slice(0, -1));
  await wait(0);
  expect(done).toEqual(calls);
});

test('a sheet that an action opens lies above the actions', async () => {
  renderInScreen(
    <ActionSheetModal onClose={() => {}}>
      <ContentModal onClose={() => {}}>
        <Text>Portfolios</Text>
      </ContentModal>
    </ActionSheetModal>,
  );
  await wait(500);
  expect(screen.getByText('Portfolios').closest('[inert]')).toBeNull();
  expect(screen.getByText('Cancel').closest('[inert]')).toBeTruthy();
});

test('an item belongs in an action sheet', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderInScreen(<ActionSheetItem>Copy</ActionSheetItem>)).toThrow(
    'Missing action sheet context',
  );
});
