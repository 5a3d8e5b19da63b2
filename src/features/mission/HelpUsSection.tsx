import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { supportsNativeShare } from '@/features/sharing/nativeShare';
import { copyText } from '@/platform/clipboard';
import { shareLink } from '@/platform/share';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { FeedbackIcon } from '@/ui/icons/FeedbackIcon';
import { MegaphoneIcon } from '@/ui/icons/MegaphoneIcon';
import { RecruitIcon } from '@/ui/icons/RecruitIcon';
import { ContactLink } from '@/ui/navigation/ContactLink';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GradientTextArrowButton } from './GradientTextArrowButton';
import { MissionHeading } from './MissionHeading';
import { ValuePropItem } from './ValuePropItem';

/** Three things that a member can do for all. */
export function HelpUsSection() {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  const { colors } = useTheme();
  return (
    <View style={[styles.band, { backgroundColor: colors.panel1 }]}>
      <View style={styles.heading}>
        <Text center color={colors.semiMuted} size={16}>
          Believe in the mission?
        </Text>
        <MissionHeading sizes={[56, 36]}>Help us build it</MissionHeading>
      </View>
      <View style={isWide ? styles.row : styles.column}>
        <View style={styles.item}>
          <ValuePropItem
            description="The talent of its members is what makes a community. Everybody you bring makes it richer."
            icon={<RecruitIcon color="gradient" size={30} />}
            label="Recruit your network"
          />
          <Link accessibilityLabel="Invite your contacts" routeName="invite" style={styles.action}>
            <GradientTextArrowButton label="Invite your contacts" />
          </Link>
        </View>
        <View style={styles.item}>
          <ValuePropItem
            description="Your followers like what you do. Show them where you do it."
            icon={<MegaphoneIcon color="gradient" size={30} />}
            label="Get the word out"
          />
          <Pressable
            accessibilityLabel="Share link to Pelgra"
            accessibilityRole="button"
            onPress={() => void shareMission()}
            style={styles.action}
          >
            <GradientTextArrowButton label="Share link to Pelgra" />
          </Pressable>
        </View>
        <View style={styles.item}>
          <ValuePropItem
            description="What is missing, what gets in your way, what would you never want to lose? We read every word."
            icon={<FeedbackIcon color="gradient" size={34} />}
            label="Send us feedback"
          />
          <ContactLink
            accessibilityLabel="Message us"
            path={null}
            style={styles.action}
            subject="Founding Member Feedback"
          >
            <GradientTextArrowButton label="Message us" />
          </ContactLink>
        </View>
      </View>
    </View>
  );
}

/** Offers the address of the service to the device's other apps. */
async function shareMission(): Promise<void> {
  try {
    if (supportsNativeShare()) {
      await shareLink({ url: config.appUrl, title: 'Pelgra' });
      return;
    }
    await copyText(config.appUrl);
    showActionFeedback({ type: 'info', message: 'Link to Pelgra copied' });
  } catch (error) {
    if (isRecord(error) && error.name === 'AbortError') return;
    void showAlertDialog({ title: t('somethingWentWrong'), message: t('problemSharing') });
  }
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 50, marginTop: 40, paddingVertical: 70, paddingHorizontal: 25 },
  heading: { gap: 8 },
  row: { flexDirection: 'row', gap: 40 },
  column: { gap: 40 },
  item: { flexShrink: 1, maxWidth: 320 },
  action: { minHeight: 48, alignSelf: 'flex-start', justifyContent: 'center', marginLeft: 47 },
});
