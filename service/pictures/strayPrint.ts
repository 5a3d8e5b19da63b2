import { random } from '../random';
import { PRINTS } from './prints';

/** Ids that say nothing of their picture, such as a test's own, get some picture too; always the same. */
export const getStrayPrint = (uuid: string) => random(uuid).whole(0, PRINTS.length - 1);
