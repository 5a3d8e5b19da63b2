import { fireEvent, screen } from '@testing-library/react';

import { renderInScreen } from '../../../../test/renderInScreen';
import { OrgLogo } from './OrgLogo';

test.each([
  { maxWidth: 200, width: 500 },
  { maxWidth: 201, width: 1000 },
])('a logo $maxWidth wide loads at $width', ({ maxWidth, width }) => {
  renderInScreen(<OrgLogo maxHeight={48} maxWidth={maxWidth} name="Vela" uuid="v" />);
  expect(screen.getByRole('img', { name: 'Vela' }).getAttribute('src')).toContain(`_${width}x`);
});

test('the name shows in place of a logo that does not load', () => {
  renderInScreen(<OrgLogo maxHeight={48} maxWidth={200} name="Vela" uuid="v" />);
  expect(screen.queryByText('Vela')).toBeNull();
  fireEvent.error(screen.getByRole('img'));
  expect(screen.queryByRole('img')).toBeNull();
  expect(screen.getByText('Vela').getAttribute('aria-hidden')).not.toBe('true');
});
