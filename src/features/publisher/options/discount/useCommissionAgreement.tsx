import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { SubscriptionCommissionTermsModal } from '@/features/publisher/commission/SubscriptionCommissionTermsModal';
import { NiceError } from '@/ui/loading/NiceError';

/** Lets an organisation give discounts once it has agreed to the terms of the commission program. */
export function useCommissionAgreement(org: Profile, onAgreed: () => void) {
  const session = useSession();
  const { account, error, refresh } = useProfileAccountFetcher(session, org.slug, { revalidate: false });
  const [hasJustAgreed, setHasJustAgreed] = useState(false);
  const [isAsked, setIsAsked] = useState(false);
  const hasAgreedBefore = Boolean(account?.account.subscriptionCommissionTermsAgreedDate);
  const isAgreed = hasAgreedBefore || hasJustAgreed;

  // A press may be faster than the account.
  if (isAsked && hasAgreedBefore) {
    setIsAsked(false);
    onAgreed();
  }

  const agree = () => {
    setHasJustAgreed(true);
    onAgreed();
  };
  const dialog = !isAsked ? null : account ? (
    <SubscriptionCommissionTermsModal
      onAgree={agree}
      onDone={() => setIsAsked(false)}
      slug={account.profile.slug}
    />
  ) : error ? (
    <NiceError buttonLabel={t('retry')} error={error} onButtonPress={() => refresh()} />
  ) : null;

  return {
    ask: () => (isAgreed ? onAgreed() : setIsAsked(true)),
    isWaiting: isAsked && !account && !error,
    dialog,
  };
}
