import { randomUUID } from 'node:crypto';

import type { Db } from '../db';

/** A file that somebody uploaded. */
export interface Upload {
  readonly bytes: Buffer;
  readonly contentType: string;
  readonly extension: string;
}

export class Uploads {
  private readonly files = new Map<string, Upload>();
  /** Ids that were given out, with the extension that belongs to them. */
  private readonly signed = new Map<string, string>();

  sign(extension: string): string {
    const uuid = randomUUID();
    this.signed.set(uuid, extension);
    return uuid;
  }

  /** False when nobody signed for this id. */
  store(uuid: string, bytes: Buffer, contentType: string): boolean {
    const extension = this.signed.get(uuid);
    if (extension === undefined) return false;
    this.files.set(uuid, { bytes, contentType, extension });
    return true;
  }

  get(uuid: string): Upload | null {
    return this.files.get(uuid) ?? null;
  }
}

export const uploads = (_db: Db) => new Uploads();
