import { PlainAnswer, record } from '../server/answers';
import type { Routes } from '../server/router';
import { uploads } from './uploads';

/** A file goes in two steps, as with any storage host: ask for a signed address, then send it there. */
export const uploadRoutes: Routes = {
  'POST /v2/uploads/sign-upload-url': (call) => {
    call.requireMember();
    const extension = (call.bodyText('extension') ?? '').replace(/\W/g, '').toLowerCase() || 'bin';
    const uuid = call.db.get(uploads).sign(extension);
    return record('signedUploadUrl', {
      url: `${call.request.origin}/uploads/${uuid}.${extension}`,
      uuid,
      extension,
    });
  },

  'PUT /uploads/:name': (call) => {
    const [uuid = ''] = call.param('name').split('.');
    const stored = call.db.get(uploads).store(uuid, call.request.bytes, call.request.contentType);
    return new PlainAnswer('', 'text/plain', {}, stored ? 200 : 403);
  },
};
