/** For how long there have been works. */
export const HISTORY_DAYS = 730;

/** Makes one feature's records, the first time that somebody asks for them. */
export type Records<T> = (db: Db) => T;

const startedAt = Date.now();

/** What the service remembers until it stops. Each feature keeps its records under the function that makes them. */
export class Db {
  /** The dates of all worlds count back from here. */
  readonly startedAt = startedAt;
  private readonly made = new Map<Records<unknown>, unknown>();

  get<T>(make: Records<T>): T {
    if (!this.made.has(make)) this.made.set(make, make(this));
    return this.made.get(make) as T;
  }
}

/** What all worlds begin with is made here, once. They share what never changes, and copy the rest. */
export const model = new Db();
