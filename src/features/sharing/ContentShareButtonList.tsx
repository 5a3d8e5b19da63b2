import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { HorizontalScrollButtons } from '@/ui/scrolling/HorizontalScroller';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type ShareTarget, ShareTargetIcon } from './ShareTargetIcon';
import { useShareActions } from './useShareActions';

const TARGETS: readonly ShareTarget[] = [
  'copyLink',
  'messages',
  'email',
  'twitter',
  'whatsApp',
  'messenger',
  'facebook',
  'more',
];
/** Where everyone would see it. */
const PUBLIC_TARGETS: readonly ShareTarget[] = ['twitter', 'facebook'];

interface ContentShareButtonListProps extends ContentShareInfo {
  readonly referringProfile: Profile | null;
  readonly scroll?: boolean;
  readonly bg?: string;
  readonly textColor?: string;
  readonly align?: 'left' | 'center';
  readonly buttonSize?: number;
  readonly padding?: number;
  readonly onComplete: (contentSlug: string) => void;
  /** The service has heard of the share. */
  readonly onRecorded?: () => void;
}

/** The places that content can be shared to, in a row. */
export function ContentShareButtonList(props: ContentShareButtonListProps) {
  const { referringProfile, scroll, textColor, align, buttonSize = 60, onComplete } = props;
  const { contentType, contentSlug, contentUrl, contentTitle, isPrivateContent } = props;
  const padding = props.padding ?? (buttonSize < 60 ? 5 : 10);
  const { colors } = useTheme();
  const actions = useShareActions({
    info: { contentType, contentSlug, contentUrl, contentTitle, isPrivateContent },
    referringProfile,
    onComplete,
    onRecorded: props.onRecorded,
  });
  const targets = TARGETS.filter((target) => !(isPrivateContent && PUBLIC_TARGETS.includes(target)));

  const row = (
    <View
      style={[
        styles.row,
        {
          gap: padding,
          minHeight: buttonSize + 25,
          paddingHorizontal: padding * 1.5,
          justifyContent: align === 'left' ? 'flex-start' : 'center',
          backgroundColor: props.bg ?? colors.bg,
        },
      ]}
    >
      {targets.map((target) => (
        <ShareButton
          color={textColor}
          icon={<ShareTargetIcon size={buttonSize} target={target} />}
          key={target}
          label={t(target)}
          onPress={() => void actions[target]()}
          size={buttonSize}
        />
      ))}
    </View>
  );
  if (!scroll) return row;

  return (
    <HorizontalScrollButtons id="content-share-scroll-buttons" scrollStep={5 * buttonSize}>
      {(scrollHandlers) => (
        <ScrollView
          {...scrollHandlers}
          contentContainerStyle={styles.scrolled}
          horizontal
          id="content-share-horizontal-scroll"
          scrollEventThrottle={400}
          showsHorizontalScrollIndicator={false}
        >
          {row}
        </ScrollView>
      )}
    </HorizontalScrollButtons>
  );
}

interface ShareButtonProps {
  /** Null shows no words. */
  readonly label: string | null;
  readonly icon: ReactNode;
  readonly size: number;
  readonly color?: string;
  readonly onPress: () => void;
}

/** One place that content can be shared to. */
export function ShareButton({ label, icon, size, color, onPress }: ShareButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={label ?? undefined}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minWidth: Math.max(68, size + 10) },
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.icon, { width: size, height: size, borderRadius: size / 2 }]}>{icon}</View>
      {label === null ? null : (
        <Text center color={color ?? colors.fg} lineHeight={1.3} size={12}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  scrolled: { flexGrow: 1 },
  button: { alignItems: 'center', gap: 8 },
  icon: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
