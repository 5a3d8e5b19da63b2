import { type ReactNode, useState } from 'react';

import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { NavigationListener } from '@/navigation/router';
import { DarkTheme } from '@/ui/theme/themes';

import { LimitedMemberInfoModal } from './LimitedMemberInfoModal';
import { canMemberPerformAction, type LimitedMemberAction } from './limitedMemberRules';

interface CheckParams {
  readonly source: LimitedMemberAction;
  /** The action itself. */
  readonly onSuccess?: () => void;
  /** Without the redirect, nothing happens when a visitor presses. */
  readonly opts?: { readonly redirectIfLoggedOut?: boolean };
}

type Check = (params: CheckParams) => false | undefined;

/** A gate before an action: a member who may not do it learns why in the modal, which the caller draws. */
export function useLimitedMemberInfoModal({ onClose }: { readonly onClose?: () => void } = {}): [
  ReactNode,
  Check,
] {
  const session = useSessionOrNull();
  const redirect = useRedirectIfLoggedOut();
  const [refusedSource, setRefusedSource] = useState<LimitedMemberAction | null>(null);
  // The profile may be approved while its member reads what they may not do yet.
  if (refusedSource && canMemberPerformAction(session, refusedSource)) setRefusedSource(null);

  const check: Check = ({ source, onSuccess, opts }) => {
    if (opts?.redirectIfLoggedOut && redirect({ source })) return false;
    if (canMemberPerformAction(session, source)) {
      setRefusedSource(null);
      onSuccess?.();
    } else {
      setRefusedSource(source);
    }
    return undefined;
  };

  const close = () => {
    setRefusedSource(null);
    onClose?.();
  };

  const modal =
    refusedSource && isLoggedIn(session) ? (
      <DarkTheme>
        <NavigationListener onNav={close} />
        <LimitedMemberInfoModal onClose={close} profile={session.profile} source={refusedSource} />
      </DarkTheme>
    ) : null;
  return [modal, check];
}
