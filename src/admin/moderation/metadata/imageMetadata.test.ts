import type { WorkMetadata } from '@/domain/works/workMetadata';

import { getExifEntries, getImageLabels, getModerationLabels } from './imageMetadata';

const read = (found: unknown, exif: unknown = null) =>
  ({ metadataJson: found, imageInfoExif: exif }) as WorkMetadata;

test('what the analysis writes differently is left out, and the rest is shown', () => {
  const metadata = read({
    imageLabels: [{ name: 'Hat', confidence: 90 }, null, { name: 'Coat', confidence: 'high' }],
    faces: [{ confidence: 81.256, gender: { value: 'Female' }, ageRange: { low: 0, high: 30 } }, {}],
    celebrities: 'none',
    sensitiveContentLabels: [{ name: 'Swimwear' }, { name: 'Bikini', parentName: 'Swimwear' }],
  });
  const nothing = { name: null, confidence: null };
  expect(getImageLabels(metadata)).toEqual({
    objects: [
      { name: 'Hat', confidence: '90.00' },
      { name: 'Coat', confidence: null },
    ],
    faces: [
      { name: 'Female', confidence: '81.26', subLabel: 'Age (0 - 30)' },
      { ...nothing, subLabel: null },
    ],
    celebrities: [],
    text: [],
  });
  expect(getModerationLabels(metadata)).toEqual([{ name: 'Bikini', confidence: null, subLabel: 'Swimwear' }]);
  expect(getExifEntries(read(null, 'ISO 200'))).toEqual([]);
});
