import { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { ProfileModelDigital } from '@/features/profile/profile';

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

  of(memberId: number): readonly ProfileModelDigital[] {
    return this.byMember.get(memberId) ?? NONE;
  }

  set(memberId: number, list: readonly ProfileModelDigital[]) {
    this.byMember.set(memberId, list);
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
      SHOT_TYPES.slice(0, count).map((shotType, index) => createDigital(id, shotType, index, dateCreated)),
    );
  }
  return found;
}

function createDigital(
  memberId: number,
  shotType: ModelDigitalShotType,
  index: number,
  dateCreated: number,
): ProfileModelDigital {
  const extension = shotType.endsWith('video') ? 'mp4' : 'jpg';
  const id = memberId * 10 + index;
  return {
    id,
    shotType,
    dateCreated,
    attachment: {
      id,
      uuid: createPictureId('digital', memberId, index),
      extension,
      filename: `${shotType}.${extension}`,
      filesize: 900_000,
      purpose: 'modelDigital',
      uploadMethod: 'fileupload',
      hasSensitiveContent: false,
      dateCreated,
      deletedDate: null,
    },
  };
}
