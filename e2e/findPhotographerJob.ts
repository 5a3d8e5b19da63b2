import type { Service } from '../service/createService';
import { jobPosts } from '../service/jobs/jobPosts';
import { members } from '../service/profile/members';

/** What the magazine Verande looks for a photographer for. */
export function findPhotographerJob({ db }: Service) {
  const { id } = db.get(members).bySlug('verande')!;
  return db
    .get(jobPosts)
    .all.find(({ posterId, specialtyName }) => posterId === id && specialtyName === 'Photographer')!;
}
