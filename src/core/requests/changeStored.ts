import { change } from './changes';

/**
 * Changes a thing that the service takes only as a whole. `save` gets the record as it is stored when its turn comes, and lays
 * over it what the member changed.
 */
export const changeStored = <TRecord, TResult>(
  thing: string,
  read: () => Promise<TRecord>,
  save: (stored: TRecord) => Promise<TResult>,
): Promise<TResult> => change(thing, async () => save(await read()));
