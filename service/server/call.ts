import type { Profile } from '@/domain/profile/profile';

import type { Db } from '../db';
import type { Member } from '../profile/members';
import type { Login } from '../session/logins';
import { Refusal } from './answers';
import type { ServiceRequest } from './readRequest';

interface WatchedProfile {
  readonly editorId: number;
  readonly before: Readonly<Record<string, unknown>>;
}

/** One request, as a route sees it. */
export class Call {
  /** Profiles that this answer shows already; a page of works names the same people many times. */
  readonly shownProfiles = new Map<number, Profile>();
  /** Profiles that it may change, with who does so, and what they said before. */
  readonly watchedProfiles = new Map<Member, WatchedProfile>();

  constructor(
    readonly db: Db,
    readonly login: Login,
    readonly request: ServiceRequest,
    private readonly params: Readonly<Record<string, string>>,
  ) {}

  /** Who asks, or null for a visitor. */
  get viewer(): Member | null {
    return this.login.member;
  }

  /** Who asks, where only members may. */
  get member(): Member {
    return this.requireMember();
  }

  requireMember(): Member {
    if (!this.viewer) throw new Refusal('unauthenticated', 'Please log in.');
    return this.viewer;
  }

  /** The fields that were sent. */
  get body(): Readonly<Record<string, unknown>> {
    return this.request.body;
  }

  /** A named piece of the path. */
  param(name: string): string {
    return this.params[name] ?? '';
  }

  /** A text of the query, or null when it is missing or empty. */
  text(name: string): string | null {
    return this.request.query.get(name) || null;
  }

  number(name: string, otherwise: number): number {
    const value = Number(this.request.query.get(name) || otherwise);
    return Number.isFinite(value) ? value : otherwise;
  }

  flag(name: string): boolean {
    return this.request.query.get(name) === 'true';
  }

  /** Texts that stand in one value with commas between them. */
  list(name: string): readonly string[] {
    return (this.request.query.get(name) ?? '').split(',').filter(Boolean);
  }

  /** A text of the body, or null when it holds none under this name. */
  bodyText(name: string): string | null {
    return this.sentText(name) ?? null;
  }

  /** A text of the body, null where the member cleared it, or undefined where none was sent. */
  sentText(name: string): string | null | undefined {
    const value = this.body[name];
    return value === null || typeof value === 'string' ? value : undefined;
  }

  /** The text of a field that takes only some, or undefined where none of them was sent. */
  sentChoice<T extends string>(name: string, choices: readonly T[]): T | undefined {
    return choices.find((choice) => choice === this.body[name]);
  }

  /** The body's plain values, for records that are kept as they come. */
  get plainBody(): Readonly<Record<string, string | number | boolean | null>> {
    const isPlain = (value: unknown) =>
      value === null || ['string', 'number', 'boolean'].includes(typeof value);
    const plain = Object.entries(this.body).filter(([, value]) => isPlain(value));
    return Object.fromEntries(plain) as Record<string, string | number | boolean | null>;
  }

  /** The texts of a list in the body; none where it holds no list. */
  bodyTexts(name: string): string[] {
    const value = this.body[name];
    return Array.isArray(value) ? value.filter((one) => typeof one === 'string') : [];
  }
}
