import type { ComponentType } from 'react';

import { debugScreens } from '@/admin/debug/screens';
import { moderationScreens } from '@/admin/moderation/screens';
import { adminProfileScreens } from '@/admin/profiles/screens';
import { accountDeletionScreens } from '@/features/account-deletion/screens';
import { addWorkScreens } from '@/features/add-work/screens';
import { authScreens } from '@/features/auth/screens';
import { discoverScreens } from '@/features/discover/screens';
import { feedScreens } from '@/features/feed/screens';
import { getPublishedScreens } from '@/features/get-published/screens';
import { jobContractsScreens } from '@/features/job-contracts/screens';
import { jobsScreens } from '@/features/jobs/screens';
import { messagingScreens } from '@/features/messaging/screens';
import { missionScreens } from '@/features/mission/screens';
import { networkScreens } from '@/features/network/screens';
import { notificationsScreens } from '@/features/notifications/screens';
import { onboardingScreens } from '@/features/onboarding/screens';
import { orgsScreens } from '@/features/orgs/screens';
import { postJobScreens } from '@/features/post-job/screens';
import { profileEditScreens } from '@/features/profile-edit/screens';
import { profileScreens } from '@/features/profile/screens';
import { publicationsScreens } from '@/features/publications/screens';
import { publisherScreens } from '@/features/publisher/screens';
import { settingsScreens } from '@/features/settings/screens';
import { signUpScreens } from '@/features/sign-up/screens';
import { submissionsScreens } from '@/features/submissions/screens';
import { submitScreens } from '@/features/submit/screens';
import { websitesScreens } from '@/features/websites/screens';
import { workScreens } from '@/features/work/screens';

import './pieces';
import { StartLinkScreen } from './StartLinkScreen';
import { WebContentScreen } from './WebContentScreen';

/**
 * Gives a screen when it is first opened. The bundler runs a module only when something in it is used: an import that
 * stands behind an arrow, as in `FeedScreen: () => FeedScreen`, costs nothing before.
 */
export type ScreenLoader = () => ComponentType;

const screens = {
  ...feedScreens,
  ...workScreens,
  ...profileScreens,
  ...authScreens,
  ...signUpScreens,
  ...addWorkScreens,
  ...getPublishedScreens,
  ...submitScreens,
  ...submissionsScreens,
  ...jobsScreens,
  ...jobContractsScreens,
  ...postJobScreens,
  ...messagingScreens,
  ...notificationsScreens,
  ...networkScreens,
  ...discoverScreens,
  ...onboardingScreens,
  ...profileEditScreens,
  ...publisherScreens,
  ...publicationsScreens,
  ...orgsScreens,
  ...websitesScreens,
  ...settingsScreens,
  ...accountDeletionScreens,
  ...missionScreens,
  ...moderationScreens,
  ...debugScreens,
  ...adminProfileScreens,
  WebContentScreen: () => WebContentScreen,
  StartLinkScreen: () => StartLinkScreen,
};

export type ScreenName = keyof typeof screens;

export const screenLoaders: Readonly<Record<ScreenName, ScreenLoader>> = screens;
