/** What a call starts with where its magazine has said nothing yet. */
export const DEFAULT_EXTENSIONS: readonly string[] = ['jpg', 'mp4'];
export const DEFAULT_COLOR_PROFILE = 'sRGB';
export const DEFAULT_AUTO_REJECT_DAYS = 14;

export const DEFAULT_RESPONSES = {
  receivedText:
    'Your submission has been received. Thank you for taking the time to submit. Our reviewers will look everything over to ensure that all guidelines have been met.',
  acceptText: 'Congratulations! Your submission has been accepted.',
  rejectText: 'We regret to inform you that your submission was not accepted.',
  cancelText: 'Your submission has been canceled.',
} as const;

const DAYS_OPEN = 30;

/** Thirty days from now, and a month after that. */
export function getDefaultCloseDateAndPubDate(): [closeDate: Date, pubDate: Date] {
  const closeDate = new Date();
  closeDate.setDate(closeDate.getDate() + DAYS_OPEN);
  const pubDate = new Date(closeDate);
  pubDate.setMonth(pubDate.getMonth() + 1);
  return [closeDate, pubDate];
}
