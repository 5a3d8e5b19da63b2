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
  // The first story of each is told by who did what before: all have to be there before a name in them changes.
  const { all: contracts } = db.get(jobContracts);
  const { all: sent } = db.get(submissions);
  const { all: asked } = db.get(invites);
  const { written } = db.get(comments);
  const [{ all: shown }, { all: posts }] = [db.get(works), db.get(jobPosts)];

  for (const known of [db.get(reps), db.get(follows), db.get(blocks), db.get(conversations)])
    known.handOver(from, to);

  function rename<Field extends string>(records: readonly Readonly<Record<Field, number>>[], field: Field) {
    for (const record of records) if (record[field] === from) Object.assign(record, { [field]: to });
  }
  rename(shown, 'uploaderProfileId');
  rename(written, 'profileId');
  rename(posts, 'posterId');
  rename(posts, 'createdById');
  rename(contracts, 'applicantProfileId');
  rename(sent, 'submitterId');
  rename(asked, 'senderId');
  rename(asked, 'inviterId');

  const fans = [...shown, ...written].map(({ lovedBy }) => lovedBy);
  const savers = posts.map(({ savedBy }) => savedBy);
  for (const people of [...fans, ...savers]) if (people.delete(from)) people.add(to);
}
