import type { JobPost } from '@/domain/jobs/jobPost';

import { getClosedText } from './getClosedText';

test.each<{
  status: JobPost['status'];
  level?: number;
  left?: number;
  client?: boolean;
  text: string | null;
}>([
  { status: 'open', text: null },
  { status: 'open', left: 2000, text: 'postIsClosed' },
  { status: 'open', level: 15, text: 'applicationsPendingReview' },
  { status: 'open', level: 15, client: true, text: null },
  { status: 'applicationsClosed', text: 'applicationsWereClosed' },
  { status: 'applicationsClosed', level: 15, text: 'applicationsWereClosed' },
  { status: 'applicationsClosed', client: true, text: null },
  { status: 'filled', client: true, text: 'postIsClosed' },
  { status: 'canceled', level: 15, client: true, text: 'applicationsPendingReview' },
])(
  '$status, poster at level $level, left $left, client: $client: $text',
  ({ status, level = 30, left, client, text }) => {
    const post = { status, posterProfile: { securityLevel: level, deletedDate: left } } as JobPost;
    expect(getClosedText(post, { isClient: Boolean(client) })).toBe(text);
  },
);
