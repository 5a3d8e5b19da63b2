import { screen } from '@testing-library/react';

import type { WorkMetadata } from '@/domain/works/workMetadata';

import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { AdminWorkMetadataDisplay } from './AdminWorkMetadataDisplay';

test.each([
  { found: { imageLabels: [{ name: 'Hat', confidence: 90 }], faces: null }, chip: 'Image Labels' },
  { found: { imageLabels: null, faces: null, text: 'none' }, chip: 'Missing metadata' },
])('an analysis that leaves lists out shows "$chip"', ({ found, chip }) => {
  const workMetadata = { metadataJson: found, imageInfoExif: null } as Partial<WorkMetadata> as WorkMetadata;
  const metadataCtx = { workMetadata, loading: false, error: null, process: async () => {} };
  renderInApp(
    <AdminWorkMetadataDisplay metadataCtx={metadataCtx} onRefresh={() => {}} work={createWork()} />,
  );
  expect(screen.getByText(new RegExp(chip, 'i'))).toBeTruthy();
});
