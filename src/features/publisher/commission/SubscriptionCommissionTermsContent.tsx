import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { getPrimarySubmissionOrg } from '@/core/session/managedProfiles';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { shouldShowProfileSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { useRouter } from '@/navigation/router';
import { SUBSCRIPTION_COMMISSION_TERMS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocContent } from '@/ui/help/HelpDocContent';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { CommissionTermsAnswer } from './CommissionTermsAnswer';

export interface CommissionTermsProps {
  /** The organisation's; without one, the first that the member receives submissions for. */
  readonly slug: string | null;
  /** Called once the agreement is recorded. */
  readonly onAgree: () => void;
  readonly onDone: () => void;
}

/** The terms of the commission program, and what an organisation says to them. */
export function SubscriptionCommissionTermsContent({ slug, ...answerProps }: CommissionTermsProps) {
  return slug ? <OrgTerms {...answerProps} slug={slug} /> : <PrimaryOrgFinder />;
}

function PrimaryOrgFinder() {
  const session = useSession();
  const router = useRouter();
  const org = isLoggedIn(session) ? getPrimarySubmissionOrg(session.detail.managedReps) : null;
  if (!org) throw new InvariantError('No organization provided');

  const goOn = useEffectEvent(() =>
    router.replace({ routeName: 'subscription-commission-program', params: { slug: org.slug } }),
  );
  useEffect(() => goOn(), []);
  return null;
}

function OrgTerms({ slug, ...answerProps }: CommissionTermsProps & { readonly slug: string }) {
  const session = useSession();
  const { account, error, refresh } = useProfileAccountFetcher(session, slug, { revalidate: false });
  if (!account || !isLoggedIn(session)) {
    return (
      <LoadingContent req={{ data: null, error, refresh: () => refresh() }}>{() => null}</LoadingContent>
    );
  }

  const { profile } = account;
  const isOwner = session.profile.id === profile.id || isRep(session, profile) || isStaffAdmin(session);
  return (
    <View style={styles.column}>
      {shouldShowProfileSwitcher({ isOwner, viewerSession: session }) ? (
        <View style={styles.pill}>
          <ProfileSwitcher selectedProfile={profile} sessionProfile={session.profile} />
        </View>
      ) : null}
      <HelpDocContent
        articleId={SUBSCRIPTION_COMMISSION_TERMS_ARTICLE_ID}
        placeholderStyle={styles.placeholder}
      />
      <CommissionTermsAnswer
        {...answerProps}
        agreedDate={account.account.subscriptionCommissionTermsAgreedDate ?? null}
        orgSlug={profile.slug}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 20, paddingBottom: 40 },
  pill: { alignItems: 'center', paddingBottom: 10 },
  placeholder: { height: 1000 },
});
