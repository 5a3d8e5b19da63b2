import { PlainAnswer, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { type Upload, uploads } from '../uploads/uploads';
import { createOrder } from './createOrder';
import { perform } from './drawingThreads';
import { parsePictureId } from './pictureIds';
import { getPicture, getSmallPicture } from './pictureStore';
import type { Size } from './size';
import { getStrayPrint } from './strayPrint';

/** UUID_800x1200q75_jpg.webp, UUID_logo_500x200_trim.png, or the plain file. */
const NAME = /^([\w-]+?)(?:_logo)?(?:_(\d+)x(\d+)(?:q\d+)?(?:_\w+)?)?\.\w+$/;
const KEPT = { 'Cache-Control': 'public, max-age=31536000, immutable' };
const LARGEST = 4000;

export const pictureSettings = () => ({ hasSmallPictures: false });

/** The media host: any picture in any size, under the address that the app builds. */
export const pictureRoutes: Routes = {
  'GET /original/:name': showPicture,
  'GET /public/:name': showPicture,
  'GET /attachment/:name': showPicture,
};

async function showPicture(call: Call) {
  const [, uuid = '', width, height] = NAME.exec(call.param('name')) ?? [];
  if (!uuid) throw new Refusal('notFound', 'We couldn’t find this picture.');
  const { hasSmallPictures } = call.db.get(pictureSettings);
  const clip = (side: string) => Math.min(LARGEST, Math.max(1, Number(side)));
  const box = width && height ? { width: clip(width), height: clip(height) } : null;

  const upload = call.db.get(uploads).get(uuid);
  if (upload) return showUpload(upload, hasSmallPictures ? null : box);

  const id = parsePictureId(uuid) ?? { kind: 'work', number: getStrayPrint(uuid), copy: 0 };
  const order = createOrder(call.db, id, box);
  const { bytes, contentType } = await (hasSmallPictures ? getSmallPicture : getPicture)(order);
  return new PlainAnswer(bytes, contentType, KEPT);
}

async function showUpload({ bytes, contentType }: Upload, box: Size | null) {
  if (!box) return new PlainAnswer(bytes, contentType, KEPT);
  return new PlainAnswer(await perform({ file: bytes, box }), 'image/webp', KEPT);
}
