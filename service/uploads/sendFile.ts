import type { Attachment } from '@/ui/media/attachments';

import { PlainAnswer, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { type Upload, uploads } from './uploads';

type File = Pick<Attachment, 'id' | 'filename'> & { readonly uuid?: string | null };

/** The one of these files that the path names, to be saved under its own name. */
export function sendFile<T extends File>(
  call: Call,
  files: readonly T[],
  draw?: (file: T) => Pick<Upload, 'bytes' | 'contentType'>,
): PlainAnswer {
  const file = files.find(({ id }) => id === Number(call.param('file')));
  const upload = file && ((file.uuid && call.db.get(uploads).get(file.uuid)) || draw?.(file));
  if (!upload) throw new Refusal('notFound', 'File not found');
  const name = encodeURIComponent(file.filename);
  const headers = { 'Content-Disposition': `attachment; filename*=UTF-8''${name}` };
  return new PlainAnswer(upload.bytes, upload.contentType, headers);
}
