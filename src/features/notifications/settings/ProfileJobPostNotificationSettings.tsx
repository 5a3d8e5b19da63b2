import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { SelectBox } from '@/ui/controls/SelectBox';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import {
  getDigestInterval,
  JOB_POST_DIGEST_INTERVALS,
  type JobPostDigestSendInterval,
  type ProfileJobPostDigest,
} from './jobPostDigest';
import { SettingsGroupHeading } from './SettingsGroupHeading';
import { SettingSwitch } from './SettingSwitch';
import { useProfileJobPostDigestSettings } from './useProfileJobPostDigestSettings';

interface DigestSettingsProps {
  readonly session: LoggedInSession;
  readonly mode: 'email' | 'push';
}

/** Whether the member hears of new jobs in this way, and how often. */
export function ProfileJobPostNotificationSettings({ session, mode }: DigestSettingsProps) {
  const settings = useProfileJobPostDigestSettings(session);
  const { req, error, refresh, setEmailEnabled, setPushEnabled, setSendInterval } = settings;

  return (
    <View>
      <SettingsGroupHeading>{t('jobsYouMayBeInterestedIn')}</SettingsGroupHeading>
      {error ? (
        <NiceError error={error} />
      ) : (
        <LoadingContent req={req}>
          {(digest) => (
            <DigestFields
              digest={digest}
              mode={mode}
              onEnable={async (enabled) => {
                await (mode === 'email' ? setEmailEnabled(enabled) : setPushEnabled(enabled));
                await refresh();
              }}
              onSelect={async (interval) => {
                await setSendInterval(interval);
                await refresh();
              }}
            />
          )}
        </LoadingContent>
      )}
    </View>
  );
}

interface DigestFieldsProps {
  readonly digest: ProfileJobPostDigest;
  readonly mode: 'email' | 'push';
  readonly onEnable: (enabled: boolean) => Promise<void>;
  readonly onSelect: (interval: JobPostDigestSendInterval) => Promise<void>;
}

function DigestFields({ digest, mode, onEnable, onSelect }: DigestFieldsProps) {
  const { colors } = useTheme();
  const isEmail = mode === 'email';
  const [isOn, setIsOn] = useState(isEmail ? digest.emailEnabled : digest.pushEnabled);
  const [hasPicker, setHasPicker] = useState(isOn);
  const [interval, setInterval] = useState(() => getDigestInterval(digest));
  const options = JOB_POST_DIGEST_INTERVALS.map(({ value, labelKey }) => ({ value, label: t(labelKey) }));

  return (
    <>
      <SettingSwitch
        label={t(isEmail ? 'sendEmailNotifications' : 'sendPushNotifications')}
        onChange={(enabled) => {
          setIsOn(enabled);
          void onEnable(enabled).then(() => setHasPicker(enabled));
        }}
        value={isOn}
      />
      {hasPicker ? (
        <SlideIn style={styles.picker}>
          <SelectBox
            accessibilityLabel={t('jobsYouMayBeInterestedIn')}
            onSelect={({ value }) => {
              setInterval(value);
              void onSelect(value);
            }}
            options={options}
            shown={options.find(({ value }) => value === interval)}
            value={interval}
          />
          <Text color={colors.mutedText} size={13}>
            {`* ${t(isEmail ? 'alsoControlsPushNotificationFrequency' : 'alsoControlsEmailNotificationFrequency')}`}
          </Text>
        </SlideIn>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ picker: { gap: 10, paddingTop: 10, paddingBottom: 10 } });
