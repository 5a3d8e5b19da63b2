import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { GradientText } from '@/ui/theme/gradients';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

type ProfileBadgeLabel = 'basic' | 'pro' | 'premium' | 'elite';

interface ProfileSpecialtyOptions {
  readonly specialty: string;
  /** "basic" is no badge. */
  readonly badgeLabel: ProfileBadgeLabel;
  readonly includeNotableBadge?: boolean;
  readonly lineHeight: number;
  readonly colors: ThemeColors;
  readonly textColor?: string;
}

const NOTABLE_SIZE = 12;

/** The level that stands before a profile's specialty. */
export function getProfileBadgeLabel({
  profileLevel,
  profileType,
}: Pick<Profile, 'profileLevel' | 'profileType'>): ProfileBadgeLabel {
  if (profileLevel === 'basic' || profileLevel === 'elite') return profileLevel;
  return profileType === 'organization' ? 'premium' : 'pro';
}

/** The parts of a specialty line: the badge and the specialty for one text, and a gradient to lay over both. */
export function renderProfileSpecialtyContent(options: ProfileSpecialtyOptions) {
  const { specialty, badgeLabel, includeNotableBadge, lineHeight, colors } = options;
  const hasBadge = badgeLabel !== 'basic';
  const isElite = badgeLabel === 'elite';
  const color = options.textColor ?? colors.semiMuted;
  const badgeColor = isElite ? colors.eliteBadgeNotableIcon : colors.proBadgeNotableIcon;
  const iconColor = options.textColor ?? (hasBadge ? badgeColor : colors.muted);

  const specialtyText = (
    <Text color={color} lineHeight={lineHeight} size={12} weight={hasBadge ? 400 : 500}>
      {specialty}
      {includeNotableBadge ? (
        <>
          {'\u00a0'}
          <View style={styles.notable}>
            <NotableIcon color={iconColor} size={NOTABLE_SIZE} />
          </View>
        </>
      ) : null}
    </Text>
  );
  if (!hasBadge) return { specialtyText, badgeText: null, badgeGradient: null };

  const badgeText = (
    <Text color={color} size={12} weight={500}>
      {`${badgeLabel.toUpperCase()} `}
    </Text>
  );
  const badgeGradient = (
    <GradientText
      gradientProps={{
        startColor: isElite ? colors.eliteBadgeGradStart : colors.proBadgeGradStart,
        endColor: isElite ? colors.eliteBadgeGradEnd : colors.proBadgeGradEnd,
        startPoint: { x: 0, y: 0 },
        endPoint: { x: 0.65, y: 1 },
      }}
      gradientStyle={StyleSheet.absoluteFill}
      style={StyleSheet.absoluteFill}
    >
      <Text lineHeight={lineHeight} size={12}>
        {badgeText}
        {specialtyText}
      </Text>
    </GradientText>
  );
  return { specialtyText, badgeText, badgeGradient };
}

const styles = StyleSheet.create({
  notable: { width: NOTABLE_SIZE, height: NOTABLE_SIZE, transform: [{ translateY: 1 }] },
});
