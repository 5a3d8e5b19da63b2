import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { AlertDialogs } from '@/ui/dialogs/alertDialogs';

import { renderInScreen } from '../../../test/renderInScreen';
import { useUnsavedChangesPrompt } from './useUnsavedChangesPrompt';

/** A screen's navigation that asks its listeners before it leaves. */
function createNavigation() {
  const listeners = new Set<(event: object) => void>();
  const left: unknown[] = [];
  const leave = (action: unknown) => {
    let isPrevented = false;
    const event = { data: { action }, preventDefault: () => (isPrevented = true) };
    for (const listener of listeners) listener(event);
    if (!isPrevented) left.push(action);
  };
  const navigation = {
    dispatch: leave,
    isFocused: () => true,
    addListener: (name: string, listener: (event: object) => void) => {
      if (name === 'beforeRemove') listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as NavigationProp<ParamListBase>;
  return { navigation, leave, left };
}

function Editor({ onSave }: { readonly onSave: () => void }) {
  const [isDirty, setIsDirty] = useUnsavedChangesPrompt(false);
  const save = () => {
    setIsDirty(false);
    onSave();
  };
  return isDirty ? (
    <button onClick={save}>Save</button>
  ) : (
    <button onClick={() => setIsDirty(true)}>Edit</button>
  );
}

test('unsaved changes are only lost when the member says so', async () => {
  const { navigation, leave, left } = createNavigation();
  renderInScreen(
    <>
      <NavigationContext value={navigation}>
        <Editor onSave={() => leave('saved')} />
      </NavigationContext>
      <AlertDialogs />
    </>,
  );
  const answer = async (label: string) => {
    fireEvent.click(await screen.findByRole('button', { name: label }));
    await waitFor(() => expect(screen.queryByText('Leave this screen?')).toBeNull());
  };

  leave('unchanged');
  expect(left).toEqual(['unchanged']);

  fireEvent.click(screen.getByText('Edit'));
  act(() => leave('back'));
  act(() => leave('back again'));
  await answer('Keep Editing');
  expect(left).toEqual(['unchanged']);

  act(() => leave('reset'));
  await answer('Leave');
  await waitFor(() => expect(left).toEqual(['unchanged', 'reset']));

  fireEvent.click(screen.getByText('Save')); // and leaves at once
  expect(left).toEqual(['unchanged', 'reset', 'saved']);
});
