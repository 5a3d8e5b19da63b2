import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { getStartRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';

import { DebugMenuEntry } from './DebugMenuEntry';

/** Screens, or web paths, that are otherwise hard to come to. */
const TARGETS: readonly (readonly [label: string, target: RouteRecord | string])[] = [
  ['Model Checkup', { routeName: 'model-checkup' }],
  ['Connection Finder', { routeName: 'connection-finder' }],
  ['Mission', { routeName: 'mission' }],
  ['Profile Dupe List', { routeName: 'profile-dupe-list' }],
  ['Verification', { routeName: 'start-verification' }],
  ['Root route', { routeName: 'root' }],
  ['Start route', getStartRoute({ source: 'debugMenuPage' })],
  ['PRO Setup - website step', { routeName: 'pro-setup', params: { step: 'website' } }],
  ['Root - "/" path', '/'],
  ['/my-profile', '/my-profile'],
  ['/my-org', '/my-org'],
  ['/my-org?slug=pelgra', '/my-org?slug=pelgra'],
  [
    'UI Test - Browser Modal',
    {
      routeName: 'browser-modal',
      params: { title: 'Test Modal', url: `${config.appUrl}/article/whats-new` },
    },
  ],
];

export function DebugLinks({ onTestLottie }: { readonly onTestLottie: () => void }) {
  const router = useRouter();
  return (
    <>
      <DebugMenuEntry label={t('testLottie')} onPress={onTestLottie} />
      {TARGETS.map(([label, target]) => (
        <DebugMenuEntry
          key={label}
          label={label}
          onPress={() => (typeof target === 'string' ? navigateToPath(target) : router.navigate(target))}
        />
      ))}
    </>
  );
}
