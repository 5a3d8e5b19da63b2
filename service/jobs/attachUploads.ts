import { isRecord } from '@/core/errors';
import type { Attachment } from '@/ui/media/attachments';

import type { Db } from '../db';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { uploads } from '../uploads/uploads';

const FIRST_ID = 50_001;

/** The files of messages, jobs and applications, by their ids. */
export const sentFiles = (_db: Db) => new Map<number, Attachment>();

/** Files that the app has sent already, as they hang on a post or an application from now on. */
export function attachUploads(call: Call, sent: unknown, purpose: string): Attachment[] {
  return (Array.isArray(sent) ? sent : []).filter(isRecord).map(({ originalFileName: name, ...file }) => {
    const uuid = String(file.uuid);
    const upload = call.db.get(uploads).get(uuid);
    if (!upload) throw new Refusal('badRequest', 'Your file didn’t reach us. Please send it again.');
    const all = call.db.get(sentFiles);
    const attachment: Attachment = {
      id: FIRST_ID + all.size,
      uuid,
      dateCreated: Date.now(),
      deletedDate: null,
      extension: upload.extension,
      filename: typeof name === 'string' ? name : `File.${upload.extension}`,
      filesize: upload.bytes.length,
      purpose,
      uploadMethod: 'fileupload',
      hasSensitiveContent: false,
      uploaderId: call.requireMember().id,
    };
    all.set(attachment.id, attachment);
    return attachment;
  });
}
