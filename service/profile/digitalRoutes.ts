import { ModelDigitalShotType } from '@/core/vocabulary/enums';

import { sentFiles } from '../jobs/attachUploads';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { speakFor } from '../session/speaker';
import { uploads } from '../uploads/uploads';
import { digitals } from './digitals';
import { members } from './members';
import { getMember, getOwnMember, requireStaff } from './profileRights';
import { showDigitals } from './showProfile';

/** How models look without any styling. */
export const digitalRoutes: Routes = {
  'GET /v2/profiles/:slug/model-digitals': (call) =>
    records('profileModelDigital', showDigitals(call, getMember(call))),

  'POST /v2/profiles/:slug/add-model-digital': (call) => {
    const member = getOwnMember(call);
    const { uuid, originalFileName } = (call.body.uploadInfo ?? {}) as Record<string, unknown>;
    const upload = call.db.get(uploads).get(String(uuid));
    if (!upload) throw new Refusal('userError', 'The file did not arrive. Please try again.');
    const added = call.db.get(digitals).add(member.id, getShotType(call), {
      uuid: String(uuid),
      extension: upload.extension,
      filename: String(originalFileName),
      filesize: upload.bytes.length,
    });
    return record('profileModelDigital', added);
  },
  'POST /v2/profiles/:slug/remove-model-digital': (call) => {
    call.db.get(digitals).remove(getOwnMember(call).id, getShotType(call));
  },

  /** Our pretend eye reads the file's name. */
  'GET /v2/attachments/:id/poll-for-sensitive-content': (call) => {
    call.requireMember();
    const known = call.db.get(digitals);
    const id = Number(call.param('id'));
    const attachment = known.getAttachment(id);
    if (!attachment) throw new Refusal('notFound', 'We couldn’t find this file.');
    if (/nude/i.test(attachment.filename)) known.mark(known.getOwner(id)!, id, true);
    return record('attachment', known.getAttachment(id));
  },
  'POST /v2/attachments/:id/set-sensitive-content': (call) => {
    const attachmentId = Number(call.param('id'));
    const hasSensitiveContent = call.body.hasSensitiveContent === true;
    const sent = call.db.get(sentFiles).get(attachmentId);
    if (sent) {
      requireStaff(call);
      return void Object.assign(sent, { hasSensitiveContent });
    }
    const owner = call.db.get(members).byId(call.db.get(digitals).getOwner(attachmentId) ?? 0);
    call.requireMember();
    if (!owner) throw new Refusal('notFound', 'We couldn’t find this file.');
    speakFor(call, owner);
    call.db.get(digitals).mark(owner.id, attachmentId, hasSensitiveContent);
  },
};

function getShotType(call: Call): ModelDigitalShotType {
  const shotType = call.sentChoice('shotType', Object.values(ModelDigitalShotType));
  if (!shotType) throw new Refusal('userError', 'Please choose a shot.');
  return shotType;
}
