import { t } from '@/core/texts/translations';

import type { ProfileDetail } from './profile';

type ProfileButton = NonNullable<ProfileDetail['ctaButtonType']> | null;

/** What the button on a member's own profile invites visitors to do. */
export function getProfileCustomButtonOptions(): { value: ProfileButton; label: string }[] {
  return [
    { value: null, label: t('none') },
    { value: 'hire', label: t('hire') },
    { value: 'collab', label: t('collaborate') },
    { value: 'sayHi', label: t('sayHiButtonLabel') },
  ];
}

export function getCustomButtonLabel(value: string | null | undefined): string | undefined {
  return getProfileCustomButtonOptions().find((option) => option.value === value)?.label;
}
