import { InvariantError } from '@/core/errors';
import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import type { MergeStatus, StoredMergeRequest } from '@/domain/profile/mergeRequests';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { ClaimStep } from './ClaimStep';

const words: Readonly<Record<MergeStatus, { readonly title: TextKey; readonly text: TextKey }>> = {
  requested: {
    title: 'mergeProfileRequestSubmittedTitle',
    text: 'mergeProfileRequestSubmittedMessage',
  },
  failed: { title: 'mergeProfileRequestFailedTitle', text: 'mergeProfileRequestFailedMessage' },
  merged: { title: 'mergeProfileRequestCompletedTitle', text: 'mergeProfileRequestCompletedMessage' },
  declined: { title: 'mergeProfileRequestDeclinedTitle', text: 'mergeProfileRequestDeclinedMessage' },
};

interface MergeResultContentProps {
  readonly mergeRequest: StoredMergeRequest;
  readonly onDone: () => void;
}

/** What came of the member's wish to take over a profile. */
export function MergeResultContent({ mergeRequest, onDone }: MergeResultContentProps) {
  const { status } = mergeRequest;
  const router = useRouter();
  if (!Object.hasOwn(words, status))
    throw new InvariantError(`Unrecognized merge request status: ${String(status)}`);

  const appeal = getContactRoute({ subject: 'Merge declined appeal', appendName: true });
  return (
    <ClaimStep text={t(words[status].text)} title={t(words[status].title)}>
      {status === 'merged' ? (
        <SimpleButton onPress={() => router.navigate({ routeName: 'my-profile' })} style="outline">
          {t('viewYourProfile')}
        </SimpleButton>
      ) : null}
      {status === 'declined' ? (
        <>
          <SimpleButton onPress={() => router.navigate(appeal)} style="outline">
            {t('contactSupport')}
          </SimpleButton>
          <SimpleButton onPress={onDone} style="outline">
            {t('dismiss')}
          </SimpleButton>
        </>
      ) : null}
      {status === 'requested' || status === 'failed' ? (
        <SimpleButton onPress={onDone} style="outline">
          {t('ok')}
        </SimpleButton>
      ) : null}
    </ClaimStep>
  );
}
