import { createOrder } from '../pictures/createOrder';
import { parsePictureId } from '../pictures/pictureIds';
import { getPicture } from '../pictures/pictureStore';
import { PlainAnswer, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { uploads } from '../uploads/uploads';
import { getOwnWork } from './workRights';

export const downloadRoutes: Routes = {
  'GET /v2/works/:slug/download': async (call) => {
    const { uuid, extension, slug } = getOwnWork(call);
    const id = parsePictureId(uuid);
    const file = id ? await getPicture(createOrder(call.db, id, null)) : call.db.get(uploads).get(uuid);
    if (!file) throw new Refusal('notFound', 'We no longer have this file.');
    const headers = { 'Content-Disposition': `attachment; filename="${slug}.${extension}"` };
    return new PlainAnswer(file.bytes, file.contentType, headers);
  },
};
