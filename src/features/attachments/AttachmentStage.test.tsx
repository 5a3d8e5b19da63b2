import { fireEvent, screen } from '@testing-library/react';

import { renderInApp } from '../../../test/renderInApp';
import { AttachmentStage } from './AttachmentStage';

const file = {
  id: 5,
  uuid: 'proof',
  dateCreated: 1000,
  deletedDate: null,
  filesize: 1,
  purpose: 'other',
  uploadMethod: 'web',
};

test.each([
  { extension: 'png', covered: { download: false }, shown: { download: true } },
  {
    extension: 'mp4',
    covered: { download: false, controls: false },
    shown: { download: true, controls: true },
  },
])('a covered $extension takes no touches until the member wants to see it', (row) => {
  const { extension, covered, shown } = row;
  const attachment = { ...file, extension, filename: `proof.${extension}`, hasSensitiveContent: true };
  const { container } = renderInApp(
    <AttachmentStage attachment={attachment} downloadUrl="/proof" height={400} width={400} />,
  );
  const getTouchable = () => ({
    download: screen.queryByRole('button', { name: 'Download' }) !== null,
    controls: container.querySelector('video')?.controls,
  });
  expect(getTouchable()).toEqual(covered);
  fireEvent.click(screen.getByRole('button', { name: 'Show' }));
  expect(getTouchable()).toEqual(shown);
});
