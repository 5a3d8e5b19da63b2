import { fireEvent, screen } from '@testing-library/react';

import { renderInApp } from '../../../test/renderInApp';
import { StepLogo } from './StepLogo';

test('the logo tells what this is', async () => {
  renderInApp(<StepLogo />);
  fireEvent.click(screen.getByLabelText('About Pelgra'));
  expect(await screen.findByText('950+')).toBeTruthy();
});
