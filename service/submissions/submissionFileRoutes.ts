import type { SubmissionAttachment } from '@/domain/submissions/submission';

import { record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { sendFile } from '../uploads/sendFile';
import { uploads } from '../uploads/uploads';
import { createPage } from './createPage';
import { getOwnSubmission } from './submissionRights';
import { submissions } from './submissions';

const PURPOSES = ['photoRelease', 'modelRelease', 'otherDoc'] as const;

/** The papers of a submission. */
export const submissionFileRoutes: Routes = {
  'POST /v2/submissions/:id/attachment-signed': (call) => {
    const uuid = call.bodyText('uuid') ?? '';
    const upload = call.db.get(uploads).get(uuid);
    if (!upload) throw new Refusal('badRequest', 'Your file didn’t reach us. Please send it again.');
    const filename = call.bodyText('originalFilename') ?? `Document.${upload.extension}`;
    return addAttachment(call, { uuid, filename, uploadMethod: 'fileupload', filesize: upload.bytes.length });
  },
  'POST /v2/submissions/:id/attachment-url': (call) => {
    const filename = call.bodyText('filename') ?? 'Document.pdf';
    const uuid = call.db.get(uploads).sign('pdf');
    const bytes = createPage(filename);
    call.db.get(uploads).store(uuid, bytes, 'application/pdf');
    const uploadMethod = call.sentChoice('uploadMethod', ['drive', 'dropbox'] as const) ?? 'drive';
    return addAttachment(call, { uuid, filename, uploadMethod, filesize: bytes.length });
  },
  'DELETE /v2/submissions/:id/attachments/:file': (call) => {
    const { attachments } = getOwnSubmission(call);
    const index = attachments.findIndex(({ id }) => id === Number(call.param('file')));
    if (index >= 0) attachments.splice(index, 1);
  },

  'GET /v2/submissions/:id/attachments/:file/download': (call) =>
    sendFile(call, getOwnSubmission(call).attachments, drawPaper),
  'GET /v2/submissions/:id/tear-sheets/:file/download': (call) =>
    sendFile(
      call,
      getOwnSubmission(call).tearSheets.map(({ attachment }) => attachment),
      drawPaper,
    ),
};

type NewFile = Pick<SubmissionAttachment, 'uuid' | 'filename' | 'uploadMethod' | 'filesize'>;

function addAttachment(call: Call, file: NewFile) {
  const submission = getOwnSubmission(call);
  const attachment: SubmissionAttachment = {
    ...file,
    id: call.db.get(submissions).createPartId(),
    dateCreated: Date.now(),
    deletedDate: null,
    extension: file.filename.split('.').at(-1)?.toLowerCase() ?? '',
    purpose: call.sentChoice('purpose', PURPOSES) ?? 'otherDoc',
    hasSensitiveContent: false,
  };
  submission.attachments.push(attachment);
  return record('submissionAttachment', attachment);
}

const drawPaper = ({ filename }: SubmissionAttachment) => ({
  bytes: createPage(filename),
  contentType: 'application/pdf',
});
