import equal from 'fast-deep-equal';
import { useEffect, useRef } from 'react';

import { config } from '@/core/settings/config';
import {
  clearAmplitude,
  clearPosthog,
  getTrackingUserData,
  initAmplitude,
  initPosthog,
  type TrackingUserData,
} from '@/core/tracking/analytics';
import { Sentry } from '@/core/tracking/reportError';

import { isLoggedIn, type Session } from './session';

/** Tells crash reporting and analytics who uses the app, whenever that changes. */
export function useMemberIdentity(session: Session | null) {
  const lastRef = useRef<{ profileId?: number; userData?: TrackingUserData } | null>(null);

  useEffect(() => {
    const last = lastRef.current;
    if (!isLoggedIn(session)) {
      lastRef.current = {};
      if (!last) return;
      Sentry?.configureScope((scope) => scope.setUser(null));
      void clearAmplitude();
      clearPosthog();
      return;
    }

    const { id, slug, fullName } = session.profile;
    const userData = getTrackingUserData(session.profile, session.detail);
    lastRef.current = { profileId: id, userData };
    if (last?.profileId === id && equal(last.userData, userData)) return;

    Sentry?.configureScope((scope) => scope.setUser({ id: String(id), slug, fullName }));
    void initAmplitude(session, config.amplitudeApiKey);
    initPosthog(session);
  }, [session]);
}
