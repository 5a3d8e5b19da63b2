import { record } from '../server/answers';
import type { Routes } from '../server/router';
import { addCover, cropCover } from '../uploads/coverPictures';
import { showWork } from '../work/showWork';
import { getManagedCall, getManagedMagazine } from './callRights';
import { calls } from './calls';

/** The picture at the top of a call. */
export const callCoverRoutes: Routes = {
  'POST /v2/uploads/category-hero': async (call) => {
    const { id, ownerId } = getManagedCall(call, call.body.categoryId);
    const work = await addCover(call, getManagedMagazine(call, ownerId));
    call.db.get(calls).change(id, { heroUuid: work.uuid });
    return record('hero', { work: showWork(call, work) });
  },
  'POST /v2/crop-category-hero': async (call) => {
    const { id, ownerId } = getManagedCall(call, call.body.categoryId);
    const heroUuid = await cropCover(call, getManagedMagazine(call, ownerId));
    call.db.get(calls).change(id, { heroUuid });
  },
};
