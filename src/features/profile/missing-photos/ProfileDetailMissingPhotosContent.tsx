import { StyleSheet, View } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileDetail, ProfileSummary } from '@/domain/profile/profile';
import type { DigitalsEditor } from '@/features/model-card/digitalStrip';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { HowItWorksContent } from './HowItWorksContent';
import { PrivatePhotosButton } from './PrivatePhotosButton';
import { ProfileDetailMissingPhotosProfile } from './ProfileDetailMissingPhotosProfile';

export interface MissingPhotosContentProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
  readonly profileSummary: ProfileSummary | null;
  readonly title?: string;
  readonly subtitle?: string;
  readonly onRefresh: () => Promise<void>;
  /** `DigitalsSheet` gives it. */
  readonly onEditDigitals: (editor: DigitalsEditor) => void;
}

/** Asks an owner for the first photos, and says what they are good for. */
export function ProfileDetailMissingPhotosContent(props: MissingPhotosContentProps) {
  const { session, profile, subtitle } = props;
  const { title = t('completeIndustryProfile') } = props;
  const { colors, isMobile } = useTheme();
  const ownPrivateWorkCount =
    isLoggedIn(session) && session.profile.id === profile.id ? session.account.privateWorkCount : 0;

  return (
    <View style={styles.column}>
      <View style={styles.titles}>
        <Text accessibilityRole="header" center lineHeight={1.25} size={isMobile ? 24 : 30} weight={600}>
          {title}
        </Text>
        {subtitle ? (
          <Text center color={colors.mutedText} lineHeight={1.4} size={16}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <LightTheme>
        <ProfileDetailMissingPhotosProfile {...props} />
      </LightTheme>
      <HowItWorksContent />
      {ownPrivateWorkCount ? (
        <PrivatePhotosButton count={ownPrivateWorkCount} profileSlug={profile.slug} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 400, gap: 30 },
  titles: { gap: 10 },
});
