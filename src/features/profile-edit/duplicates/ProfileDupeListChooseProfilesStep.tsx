import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { PendingLevel } from '@/core/vocabulary/enums';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { AlertBox } from '@/ui/theme/AlertBox';
import { useTheme } from '@/ui/theme/themes';

import { type DupeListStepProps, getSelectedDupes } from './dupeListParams';
import { ProfileDupeListItem } from './ProfileDupeListItem';

interface ProfileDupeListChooseProfilesStepProps extends DupeListStepProps {
  readonly dupes: readonly ProfileDupe[];
  readonly onDupesSelected: (selected: readonly ProfileDupe[]) => void;
}

/** "Is this you?" */
export function ProfileDupeListChooseProfilesStep(props: ProfileDupeListChooseProfilesStepProps) {
  const { dupes, isSignup, navigating, onDupesSelected, onSkip } = props;
  const { isMobile } = useTheme();
  const isStaff = isStaffAdmin(useSession());
  const [slugs, setSlugs] = useState(() => dupes.map(({ profile }) => profile.slug));
  const selected = getSelectedDupes(dupes, slugs);

  const toggle = (slug: string) =>
    setSlugs((old) => (old.includes(slug) ? old.filter((one) => one !== slug) : [...old, slug]));

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={isStaff || navigating}
          label={getButtonLabel(selected.length, dupes.length)}
          loading={navigating}
          onPress={() => (selected.length > 0 ? onDupesSelected(selected) : onSkip())}
          onSkip={onSkip}
          skipLabel={t(isSignup ? 'skip' : 'cancel')}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack={isSignup || undefined}
      maxWidth={420}
    >
      {isStaff ? (
        <View style={styles.notice}>
          <AlertBox type="warning">{t('asAnAdminYouCanOnly')}</AlertBox>
        </View>
      ) : null}
      <StartStepHeading
        maxWidth={320}
        size={isMobile ? 22 : undefined}
        subtitle={t('dupeListSelectProfileDescription')}
        title={getTitle(dupes, isSignup)}
      />
      <View style={styles.list}>
        {dupes.map((dupe) => (
          <ProfileDupeListItem
            dupe={dupe}
            key={dupe.profile.slug}
            onToggleProfile={({ slug }) => toggle(slug)}
            selected={slugs.includes(dupe.profile.slug)}
          />
        ))}
      </View>
    </StartStepLayout>
  );
}

function getTitle(dupes: readonly ProfileDupe[], isSignup: boolean): string {
  if (isSignup) {
    const hasAccount = dupes.some(({ profile }) => profile.securityLevel >= PendingLevel);
    return `It looks like you already have ${hasAccount ? 'an account' : 'a profile'}`;
  }
  return t(dupes.length > 1 ? 'dupeListSelectProfileMultiTitle' : 'dupeListSelectProfileSingleTitle');
}

function getButtonLabel(selectedCount: number, count: number): string {
  if (selectedCount === 0) return t('notMeContinue');
  return t(count > 1 ? 'theseAreMe' : 'thisIsMe');
}

const styles = StyleSheet.create({ notice: { marginBottom: 30 }, list: { gap: 15, marginTop: 30 } });
