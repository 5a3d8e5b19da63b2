import type { Db } from '../db';
import { jobContracts } from '../jobs/jobContracts';
import { jobPosts } from '../jobs/jobPosts';
import { conversations } from '../messages/conversations';
import { invites } from '../session/invites';
import { submissions } from '../submissions/submissions';
import { comments } from '../work/comments';
import { works } from '../work/works';
import { blocks } from './blocks';
import { follows } from './follows';
import { reps } from './reps';

/** Whatever one profile made, wrote, wanted or is part of is another one's from now on. */
export function handOver(db: Db, from: number, to: number) {
  for (const known of [db.get(reps), db.get(follows), db.get(blocks), db.get(conversations)])
    known.handOver(from, to);

  function rename<Field extends string>(records: readonly Readonly<Record<Field, number>>[], field: Field) {
    for (const record of records) if (record[field] === from) Object.assign(record, { [field]: to });
  }
  const { written } = db.get(comments);
  rename(db.get(works).all, 'uploaderProfileId');
  rename(written, 'profileId');
  rename(db.get(jobPosts).all, 'posterId');
  rename(db.get(jobPosts).all, 'createdById');
  rename(db.get(jobContracts).all, 'applicantProfileId');
  rename(db.get(submissions).all, 'submitterId');
  rename(db.get(invites).all, 'senderId');

  const fans = [...db.get(works).all, ...written].map(({ lovedBy }) => lovedBy);
  const savers = db.get(jobPosts).all.map(({ savedBy }) => savedBy);
  for (const people of [...fans, ...savers]) if (people.delete(from)) people.add(to);
}
