import type { Comment } from '@/domain/works/comment';

import { ana } from '../../../../test/members';
import { createCredit, createWork } from '../../../../test/works';
import { getCaptionComment, getCommentThreads } from './commentThreads';

const comment = (id: number, dateCreated: number, replyToId: number | null = null) =>
  ({ id, dateCreated, replyToId, profile: ana, dateDeleted: null }) as Comment;

test('the newest comments come first, each with its replies in their order, and lost ones at the end', () => {
  const threads = getCommentThreads([
    comment(9, 60, 77),
    comment(1, 10),
    comment(5, 50, 3),
    comment(3, 30),
    comment(4, 40, 3),
    comment(2, 20),
    comment(8, 70, 77),
  ]);
  const ids = threads.map((thread) => [thread.comment.id, ...thread.replies.map(({ id }) => id)]);
  expect(ids).toEqual([[3, 4, 5], [2], [1], [77, 9, 8]]);
  expect(threads[3]?.comment).toMatchObject({ body: 'Comment deleted', dateCreated: 10 });
  expect(threads[3]?.comment.dateDeleted).toBeTruthy();
});

test('replies that all lost their comment still show', () => {
  expect(getCommentThreads([comment(4, 40, 3)])).toMatchObject([
    { comment: { id: 3 }, replies: [{ id: 4 }] },
  ]);
});

test('a caption of which only a blank is left is no comment', () => {
  const captions = ['Salt', ' '].map((caption) => getCaptionComment(createWork({ caption }), createCredit()));
  expect(captions).toMatchObject([{ body: 'Salt' }, null]);
});
