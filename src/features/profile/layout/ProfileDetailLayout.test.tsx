import { render } from '@testing-library/react';
import { useEffect } from 'react';

import { ProfileDetailLayout } from './ProfileDetailLayout';

test('who somebody is loads once, though the page is not as wide as the window', () => {
  const load = vi.fn();
  function Profile() {
    useEffect(() => load(), []);
    return null;
  }
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 1100, 40));
  render(<ProfileDetailLayout profileContent={<Profile />} workContent={null} />);
  expect(load).toHaveBeenCalledOnce();
});
