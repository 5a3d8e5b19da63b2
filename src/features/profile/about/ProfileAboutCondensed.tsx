import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getOffersAsShown, getWorkPreferencesDescription } from '@/domain/profile/workPreferenceTexts';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getAboutLine } from './aboutRules';
import { InstagramMark } from './InstagramMark';
import type { ProfileAboutProps } from './ProfileAbout';
import { ProfileAboutModal } from './ProfileAboutModal';
import { ProfileWorkPreferencesContentCondensed } from './ProfileWorkPreferencesContentCondensed';
import { useWorkPrefsFetcher } from './useWorkPrefsFetcher';

type ProfileAboutCondensedProps = Omit<ProfileAboutProps, 'showBioFiller' | 'workPrefsContent'>;

/** A person in two lines; a press tells the rest. */
export function ProfileAboutCondensed(props: ProfileAboutCondensedProps) {
  const { profile, detail } = props;
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { req } = useWorkPrefsFetcher(profile.slug);
  const isOpenToWork = Boolean(detail.paidProjects || detail.unpaidCollaborations);
  const isWaiting = isOpenToWork && !req.data && !req.error;

  const settings = req.data && getOffersAsShown(req.data, detail);
  const preferences = settings ? getWorkPreferencesDescription({ data: settings }) : '';
  const words = useAsTimePasses(() => getAboutLine(profile, detail, preferences));
  const line = (
    <View style={styles.line}>
      <Text
        color={isOpenToWork ? colors.mutedText : colors.semiMuted}
        numberOfLines={1}
        size={14}
        style={styles.text}
      >
        {isWaiting ? '\u00a0' : words}
      </Text>
      <ChevronRightIcon color={colors.muted} size={14} />
    </View>
  );
  const instagram = detail.contact?.instagram ? (
    <InstagramMark detail={detail} profile={profile} width={30} />
  ) : null;

  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.card, { borderColor: colors.divider }, pressed && styles.pressed]}
      >
        {isOpenToWork ? (
          <>
            <View style={styles.row}>
              <ProfileWorkPreferencesContentCondensed
                data={req.data}
                detail={detail}
                showDescription={false}
              />
              {instagram}
            </View>
            {line}
          </>
        ) : (
          <View style={styles.row}>
            {line}
            {instagram}
          </View>
        )}
      </Pressable>
      {isOpen ? <ProfileAboutModal {...props} onClose={() => setIsOpen(false)} workPrefs={settings} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 10, borderWidth: 1, borderRadius: 10 },
  pressed: { opacity: 0.75 },
  // The sign has room of its own around it. On a small phone every point counts.
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  line: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
