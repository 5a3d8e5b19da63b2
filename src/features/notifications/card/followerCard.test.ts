import { ana } from '../../../../test/members';
import { getCardSubject } from './cardSubject';
import { getCardAction } from './getCardAction';
import { getVerbText } from './getVerbText';

const bo = { ...ana, id: 8, slug: 'bo' };

test.each([
  { relation: {}, says: 'invited you to connect', offers: 'Accept' },
  {
    relation: { isSenderFollowed: true, followedBack: true },
    says: 'connected with you',
    offers: '👋  Say hi',
  },
  { relation: { collabed: true }, says: 'connected with you', offers: '👋  Say hi' },
])(
  'a follower who "$says" is offered "$offers"',
  ({ relation: { isSenderFollowed = false, ...flags }, says, offers }) => {
    const notification = {
      id: 1,
      notificationType: 'follower',
      fromProfile: { ...bo, ...flags },
      dateCreated: 1000,
    } as const;
    const subject = getCardSubject(
      { type: 'notification', notification },
      { toProfile: ana, viewer: ana, isSenderFollowed, isRelatedFollowed: false },
    );
    expect([getVerbText(subject), getCardAction(subject)?.label]).toEqual([says, offers]);
  },
);
