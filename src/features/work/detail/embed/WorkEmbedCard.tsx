import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Work } from '@/domain/works/work';
import { getCaption } from '@/domain/works/workRules';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { SensitiveContentOverlay } from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CommentOutlineIcon } from '@/ui/icons/CommentOutlineIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { PelgraLogo } from '@/ui/icons/PelgraLogo';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getWorkEmbedCredits, getWorkEmbedDimensions } from './workEmbed';

interface WorkEmbedCardProps {
  readonly work: Work;
  readonly width: number;
  readonly viewerProfileId: number | null;
}

/** A work with its credits and counts, in the fixed size that the page around it expects. */
export function WorkEmbedCard({ work, width: requestedWidth, viewerProfileId }: WorkEmbedCardProps) {
  const { colors } = useTheme();
  const size = getWorkEmbedDimensions(requestedWidth, work, viewerProfileId);
  const { width, height, workWidth, workHeight, textContentPadding, vertSpacer, textLineHeight } = size;
  const { publicationCredit, visibleCredits, extraCreditsCount } = getWorkEmbedCredits(work, viewerProfileId);
  const publication = publicationCredit?.creditedProfile;
  const caption = getCaption(work);

  return (
    <View style={[styles.card, { width, height, borderColor: colors.darkDivider }]}>
      <View style={{ width: workWidth, height: workHeight }}>
        <InertView inert>
          <HeroCard
            aspectRatio={work.width / work.height}
            borderRadius={0}
            shadeOpacity={0}
            size="medium"
            work={work}
          />
          {publication?.logoUuid ? (
            <View style={styles.logo}>
              <OrgLogo
                align="left"
                maxHeight={31}
                maxWidth={70}
                name={publication.fullName}
                uuid={publication.logoUuid}
              />
            </View>
          ) : null}
        </InertView>
        <EmbedCover work={work} />
      </View>
      <View style={{ flex: 1, gap: vertSpacer, padding: textContentPadding }}>
        {caption ? (
          <Text color={colors.semiMuted} lineHeight={textLineHeight} numberOfLines={1} size={12}>
            {caption}
          </Text>
        ) : null}
        <View style={styles.columns}>
          <View style={styles.credits}>
            {visibleCredits.map(({ id, creditedProfile, specialtyNames }) => (
              <Text key={id} lineHeight={textLineHeight} numberOfLines={1} size={12} weight={500}>
                {`${getCleanName(creditedProfile.fullName)}\u00a0\u00a0`}
                <Text color={colors.semiMuted} size={12} weight={400}>
                  {specialtyNames.join(', ')}
                </Text>
              </Text>
            ))}
            {extraCreditsCount > 0 ? (
              <Text color={colors.muted} lineHeight={textLineHeight} size={12} weight={500}>
                {`+${extraCreditsCount} more`}
              </Text>
            ) : null}
          </View>
          <View style={styles.counts}>
            <Count count={work.loveCount} icon={LoveOutlineIcon} />
            <Count count={work.commentCount} icon={CommentOutlineIcon} />
          </View>
        </View>
      </View>
      <View style={[styles.footer, { height: size.footerHeight, borderColor: colors.darkDivider }]}>
        <PelgraLogo color={colors.fg} height={40} showBurst width={130} />
        <InertView inert style={styles.button}>
          <SimpleButton height={32} style="outline" textSize={12}>
            {t('viewOnPelgra')}
          </SimpleButton>
        </InertView>
      </View>
    </View>
  );
}

function EmbedCover({ work }: Pick<WorkEmbedCardProps, 'work'>) {
  const session = useSession();
  const { isSensitive, showSensitive, alwaysShowSensitive, toggleShowSensitive } = useSensitiveContentState({
    key: work.slug,
    hasSensitiveContent: work.hasSensitiveContent,
  });
  if (!isSensitive || work.blockStatus) return null;
  return (
    <InertView inert={!isLoggedIn(session)} style={styles.cover}>
      <SensitiveContentOverlay
        showSensitive={alwaysShowSensitive || showSensitive}
        size="small"
        toggleShowSensitive={toggleShowSensitive}
      />
    </InertView>
  );
}

function Count({ count, icon: Icon }: { readonly count: number; readonly icon: ComponentType<IconProps> }) {
  const { colors } = useTheme();
  return (
    <View style={styles.count}>
      <Icon color={colors.fg} size={30} />
      {count ? (
        <Text center size={11} weight={500}>
          {formatCount(count)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, overflow: 'hidden' },
  logo: { position: 'absolute', bottom: 10, left: 15 },
  cover: { ...StyleSheet.absoluteFill, bottom: -1 },
  columns: { flex: 1, flexDirection: 'row' },
  credits: { flex: 1 },
  counts: { width: 80, flexDirection: 'row', justifyContent: 'space-between' },
  count: { width: 40, alignItems: 'center' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    paddingHorizontal: 15,
  },
  button: { width: 130 },
});
