import type { Db } from '../db';

/** The genres whose feeds leave a work out, with the time since when. */
export const genreMutes = (_db: Db) => new Map<number, Map<string, number>>();
