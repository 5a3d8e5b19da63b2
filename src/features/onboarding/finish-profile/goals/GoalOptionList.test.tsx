import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { drag, wait } from '../../../../../test/drag';
import { renderInScreen } from '../../../../../test/renderInScreen';
import { GoalOptionList } from './GoalOptionList';

function Goals() {
  const [otherGoals, setOtherGoals] = useState<string | null>(null);
  return (
    <GoalOptionList
      onChange={() => {}}
      onChangeOtherGoals={setOtherGoals}
      otherGoals={otherGoals}
      selectedGoals={[]}
    />
  );
}

const press = async (words: string) => {
  fireEvent.click(screen.getByText(words));
  await wait(600);
};

test('a goal in the member’s own words stands there again after its sheet was dragged away', async () => {
  vi.useFakeTimers();
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 400, 300));
  renderInScreen(<Goals />);
  await press('Something else');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Shoot a film' } });
  await drag(screen.getByRole('dialog'), 200);
  await wait(600);
  expect(screen.queryByRole('dialog')).toBeNull();

  await press('Something else');
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('Shoot a film');
  await press('Done');
  expect(screen.getByText('Shoot a film')).toBeTruthy();
});
