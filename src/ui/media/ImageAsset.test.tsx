import { render, screen } from '@testing-library/react';

import { ImageAsset } from './ImageAsset';
import type { ImageAssetName } from './imageAssets';

test('a picture shows once its file is there, at the size it was given', async () => {
  render(<ImageAsset accessibilityLabel="A shield" height={30} name="pShield" width={25} />);
  expect(screen.queryByAltText('A shield')).toBeNull();
  const picture = await screen.findByAltText('A shield');
  expect(picture.getAttribute('src')).toContain('pShield.webp');
  expect(picture.style).toMatchObject({ width: '25px', height: '30px' });
});

test('an unknown name is a failure of the view around it', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const name = 'constructor' as ImageAssetName;
  expect(() => render(<ImageAsset height={1} name={name} width={1} />)).toThrow(
    'Static image asset constructor not found',
  );
});
