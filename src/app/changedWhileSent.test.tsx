/*
 * Checks that a form's field stops taking touches while its content is on the way. Each row gives
 * a view, a way to find one of its fields and the button that sends. The test waits for the field
 * to open, changes it, presses the button and waits for it to close. Sending never ends here,
 * neither through a submit callback nor through the API, so the closed state lasts long enough to
 * be seen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { ApiRequestOptions } from '@/core/api/apiRequest';
import { JobContractBidEditorModal } from '@/features/job-contracts/bid/JobContractBidEditorModal';
import { WithdrawModal } from '@/features/job-contracts/sheets/WithdrawModal';
import { QuickReply } from '@/features/notifications/broadcasts/QuickReply';
import { NotifyConnectionsStep } from '@/features/post-job/spread/NotifyConnectionsStep';
import { PrimaryEmailChooser } from '@/features/profile-edit/duplicates/PrimaryEmailChooser';
import { ContactForm } from '@/features/settings/contact/ContactForm';
import { WebsitePreviewContent } from '@/features/websites/preview/WebsitePreviewContent';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';

import { createJobPost } from '../../test/jobPosts';
import { ana, createSession } from '../../test/members';
import { PretendApi } from '../../test/PretendApi';
import { renderInApp } from '../../test/renderInApp';
import { takesTouches } from '../../test/takesTouches';

const ignore = () => {};
/**
 * Never settles, because the executor leaves both resolve and reject uncalled. A form that awaits
 * it stays in the middle of sending.
 */
const stayOnTheWay = () => new Promise<never>(ignore);

/** Reads at once; what is sent stays on its way. */
class SlowApi extends PretendApi {
  override request(path: string, options: ApiRequestOptions = {}) {
    // A call without a method counts as a read and gets the answer registered for it. Anything
    // else neither resolves nor rejects, so no code for success or failure can run.
    return (options.method ?? 'GET') === 'GET' ? super.request(path, options) : stayOnTheWay();
  }
}

/**
 * Shared by the rows below, which are built while the module loads and not afresh for each test.
 */
const session = createSession();
const jobPost = createJobPost();

interface Sending {
  /**
   * Fills $what in the test's title, so it has to read as the beginning of that sentence.
   */
  readonly what: string;
  readonly view: ReactNode;
  /**
   * A function, because the field can be looked for only once the test has rendered the view.
   */
  readonly findField: () => Promise<HTMLElement>;
  /**
   * Compared with the button's whole accessible name, not with a part of it.
   */
  readonly button: string;
}

test.each<Sending>([
  {
    what: 'a price',
    view: (
      <JobContractBidEditorModal
        bidOpts={[
          { type: 'current', paymentInfo: jobPost },
          { type: 'midpoint', paymentInfo: createJobPost({ currencyMajorPart: 350 }) },
        ]}
        defaultBidType="current"
        hasOffer={false}
        isClient={false}
        onCancel={ignore}
        onSubmit={stayOnTheWay}
        submitLabel="Send"
        title="Negotiate Price"
      />
    ),
    // The midpoint bid is the one with 350, while the current bid is the default, so a click here
    // is a real change.
    findField: () => screen.findByRole('radio', { name: /350/ }),
    button: 'Send',
  },
  {
    what: 'the note of a withdrawal',
    view: <WithdrawModal isClient jobPost={jobPost} onCancel={ignore} onSubmit={stayOnTheWay} />,
    findField: () => screen.findByRole('textbox'),
    button: 'Withdraw Offer',
  },
  {
    what: 'the look of a website',
    view: (
      <WebsitePreviewContent onClose={ignore} profile={ana} publicWorkCount={3} refreshSession={ignore} />
    ),
    findField: () => screen.findByRole('radio', { name: /Elegant/ }),
    button: 'Publish',
  },
  {
    what: 'a main address',
    view: <PrimaryEmailChooser onComplete={ignore} profile={ana} />,
    // Matches the address that the test registers as the answer for the emails of this profile.
    findField: () => screen.findByRole('radio', { name: /ana@/ }),
    button: 'Continue',
  },
  {
    what: 'who hears of a job',
    view: (
      <NotifyConnectionsStep
        account={session}
        editorSession={session}
        jobPostFetcher={{ req: { data: jobPost, loading: false, error: null }, refresh: async () => {} }}
        loading={false}
        onContinue={ignore}
      />
    ),
    findField: () => screen.findByRole('switch', { name: /connections/ }),
    button: 'Continue',
  },
  {
    what: 'a letter to us',
    view: <ContactForm appendName={false} body="" path={null} subject="" />,
    findField: () => screen.findByPlaceholderText(/message/),
    button: 'Send',
  },
  {
    what: 'a quick reply',
    view: (
      <QuickReply
        broadcast={{ id: 3 } as BroadcastMessage}
        onBegin={ignore}
        quickReplyMethod="email"
        recipientSlug="pelgra"
        viewerSession={session}
      />
    ),
    findField: () => screen.findByRole('textbox'),
    button: 'Send',
  },
])('$what takes no change while it is on its way: that would not go out', async (sending) => {
  // Each row gets an API of its own with the same two answers, whichever view it draws.
  const apiClient = new SlowApi()
    .on('GET /v2/websites/by-slug/ana', { websiteSettings: [], websiteLink: [] })
    .on('GET /v2/profiles/ana/emails', { profileEmail: [{ id: 1, email: 'ana@studio.example' }] });
  renderInApp(sending.view, { apiClient, session, route: { name: 'here' }, router: {} });
  const field = await sending.findField();
  // Without this wait the last expectation could pass for a field that had never been open.
  await waitFor(() => expect(takesTouches(field)).toBe(true)); // a new sheet rests for a moment

  // A textarea gets new words; another kind of field, such as a radio or a switch, is changed by a
  // click.
  if (field.matches('textarea')) fireEvent.change(field, { target: { value: 'First words' } });
  else fireEvent.click(field);
  fireEvent.click(screen.getByRole('button', { name: sending.button }));
  // Polled, because the form may close the field in a later render. As the sending never ends, its
  // end can't open the field again in between.
  await waitFor(() => expect(takesTouches(field)).toBe(false));
});
