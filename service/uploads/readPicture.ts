import { loadImage } from '@napi-rs/canvas';

import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { uploads } from './uploads';

/** An uploaded file, as the picture that it has to be. */
export async function readPicture(call: Call, uuid: string) {
  const upload = call.db.get(uploads).get(uuid);
  if (!upload) throw new Refusal('badRequest', 'Your file didn’t reach us. Please send it again.');
  try {
    return await loadImage(upload.bytes);
  } catch {
    throw new Refusal('userError', 'This file can’t be read as a picture.');
  }
}
