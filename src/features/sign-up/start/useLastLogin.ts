import { useEffect, useState } from 'react';

import { getLastLoginInfo, type LastLoginInfo, removeLastLoginInfo } from '@/core/session/lastLogin';

/** Who logged in last on this phone, if anybody did. */
export function useLastLogin() {
  const [info, setInfo] = useState<LastLoginInfo | null>();

  useEffect(() => {
    getLastLoginInfo().then(setInfo, () => setInfo(null));
  }, []);

  return {
    isLoading: info === undefined,
    info,
    forget: () => {
      setInfo(null);
      void removeLastLoginInfo();
    },
  };
}
