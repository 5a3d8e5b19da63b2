import { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import type { Attachment } from '@/ui/media/attachments';

import type { Db } from '../db';
import { createPictureId } from '../pictures/pictureIds';
import { random } from '../random';
import { members } from './members';

/** What agencies ask for, in the order of the picture numbers; who has the films has the pictures too. */
const SHOT_TYPES = Object.values(ModelDigitalShotType);

const DAY = 86_400_000;
const NONE: readonly ProfileModelDigital[] = [];

/** A model's digitals. */
export class Digitals {
  private readonly byMember = new Map<number, readonly ProfileModelDigital[]>();
  /** Above those of the seeds. */
  private lastId = 50_000_000;

  of(memberId: number): readonly ProfileModelDigital[] {
    return this.byMember.get(memberId) ?? NONE;
  }

  set(memberId: number, list: readonly ProfileModelDigital[]) {
    this.byMember.set(memberId, list);
  }

  /** In the place of the one that the shot has. */
  add(memberId: number, shotType: ModelDigitalShotType, file: DigitalFile): ProfileModelDigital {
    this.lastId += 1;
    const digital = createDigital(this.lastId, shotType, Date.now(), file);
    this.remove(memberId, shotType);
    this.set(memberId, [...this.of(memberId), digital]);
    return digital;
  }

  remove(memberId: number, shotType: ModelDigitalShotType) {
    this.set(
      memberId,
      this.of(memberId).filter((digital) => digital.shotType !== shotType),
    );
  }

  getAttachment(id: number) {
    const all = [...this.byMember.values()].flat();
    return all.find(({ attachment }) => attachment?.id === id)?.attachment ?? null;
  }

  /** Whose digital a file belongs to. */
  getOwner(attachmentId: number): number | undefined {
    const owned = [...this.byMember].find(([, list]) =>
      list.some(({ attachment }) => attachment?.id === attachmentId),
    );
    return owned?.[0];
  }

  mark(memberId: number, attachmentId: number, hasSensitiveContent: boolean) {
    const marked = this.of(memberId).map((digital) =>
      digital.attachment?.id === attachmentId
        ? { ...digital, attachment: { ...digital.attachment, hasSensitiveContent } }
        : digital,
    );
    this.set(memberId, marked);
  }
}

export function digitals(db: Db): Digitals {
  const found = new Digitals();
  for (const { id, profile } of db.get(members).all) {
    const r = random('digitals', id);
    if (profile.defaultSpecialtyName !== 'Model' || profile.securityLevel < 20 || r.chance(0.25)) continue;
    const count = r.pick([2, 4, 4, SHOT_TYPES.length]);
    const dateCreated = db.startedAt - r.whole(5, 160) * DAY;
    found.set(
      id,
      SHOT_TYPES.slice(0, count).map((shotType, index) => {
        const extension = shotType.endsWith('video') ? 'mp4' : 'jpg';
        return createDigital(id * 10 + index, shotType, dateCreated, {
          uuid: createPictureId('digital', id, index),
          extension,
          filename: `${shotType}.${extension}`,
          filesize: 900_000,
        });
      }),
    );
  }
  return found;
}

type DigitalFile = Pick<Attachment, 'uuid' | 'extension' | 'filename' | 'filesize'>;

function createDigital(
  id: number,
  shotType: ModelDigitalShotType,
  dateCreated: number,
  file: DigitalFile,
): ProfileModelDigital {
  return {
    id,
    shotType,
    dateCreated,
    attachment: {
      ...file,
      id,
      purpose: 'modelDigital',
      uploadMethod: 'fileupload',
      hasSensitiveContent: false,
      dateCreated,
      deletedDate: null,
    },
  };
}
