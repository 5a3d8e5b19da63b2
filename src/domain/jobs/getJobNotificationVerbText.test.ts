import { getJobNotificationVerbText } from './getJobNotificationVerbText';

const jobPost = {
  slug: 'a1',
  jobType: 'editorial',
  posterProfile: { fullName: 'Mara Zoeller' },
  specialtyName: 'Photographer',
  maxAcceptedContracts: 1,
  preferGender: null,
  targetLocation: null,
};

test.each([
  { subType: 'post_filled', content: jobPost, text: 'closed their job post' },
  {
    subType: 'unfinished_draft_post_reminder',
    content: jobPost,
    text: "Don't forget to finish your job post: Seeking Photographer for Editorial",
  },
  {
    subType: 'unfinished_draft_post_reminder',
    content: undefined,
    text: "Don't forget to finish your job post",
  },
  {
    subType: 'pending_client_offer_reminder',
    content: { id: 7, jobPost },
    text: 'You have a job offer waiting from Mara Zoeller',
  },
  {
    subType: 'unfinished_draft_contract_reminder',
    content: undefined,
    text: "Don't forget to finish your application",
  },
  {
    subType: 'applications_closing_soon_reminder',
    content: undefined,
    text: 'A job post is closing soon',
  },
  {
    subType: 'pending_client_offer_reminder',
    content: { id: 7, jobPost: { ...jobPost, posterProfile: null } },
    text: 'You have a job offer waiting',
  },
  { subType: 'constructor', content: jobPost, text: '' },
])('$subType reads "$text"', ({ subType, content, text }) => {
  expect(getJobNotificationVerbText({ notificationSubType: subType, contentData: content } as never)).toBe(
    text,
  );
});
