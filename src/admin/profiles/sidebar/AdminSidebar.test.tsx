import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { setValue } from '@/core/storage/storage';

import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { AdminSidebar } from './AdminSidebar';

beforeEach(() => setValue('pelgra-admin-mode', { adminMode: true }));

const show = async (securityLevel: number, content: string | null = 'What staff know') => {
  renderInApp(
    <AdminSidebar renderSidebarContent={() => content && <Text>{content}</Text>}>
      <Text>The page</Text>
    </AdminSidebar>,
    { session: createSession({ securityLevel }) },
  );
  await act(async () => {});
};

test('the panel opens for staff, and closes without a change of the page', async () => {
  await show(35);
  const page = screen.getByText('The page');
  expect(screen.getByText('What staff know')).toBeTruthy();
  await act(async () => void fireEvent.click(screen.getByRole('switch', { name: 'Admin mode' })));
  expect(screen.queryByText('What staff know')).toBeNull();
  expect(screen.getByText('The page')).toBe(page);
});

test('nobody else sees it, whatever their phone remembers', async () => {
  await show(30);
  expect(screen.getByText('The page')).toBeTruthy();
  expect(screen.queryByText('What staff know')).toBeNull();
});

test('without a profile, no empty panel covers what the page says', async () => {
  await show(35, null);
  expect(screen.queryByText('Admin Info')).toBeNull();
});

test('a record that the panel can’t show leaves the page beside it', async () => {
  const silence = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => silence.mockRestore());
  function Broken(): never {
    throw new TypeError('Cannot read properties of null');
  }
  renderInApp(
    <AdminSidebar renderSidebarContent={() => <Broken />}>
      <Text>The page</Text>
    </AdminSidebar>,
    { session: createSession({ securityLevel: 35 }) },
  );
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByText('The page')).toBeTruthy();
});
