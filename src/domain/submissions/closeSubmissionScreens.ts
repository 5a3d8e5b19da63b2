import { changeOpenScreens } from '@/navigation/changeOpenScreens';
import { readNumber } from '@/navigation/readParams';

const OWN_SCREENS = ['submit', 'submission', 'submission-checkout', 'submission-received'];

/** No way back leads to a submission that is gone. A list that shows it stays open without it. */
export function closeSubmissionScreens(submissionId: number): void {
  changeOpenScreens(({ name, params }) => {
    if (readNumber(params.submissionId) !== submissionId) return params;
    return OWN_SCREENS.includes(name) ? null : { ...params, submissionId: null };
  });
}
