import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth, isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { EmbedCodeField } from '@/features/work/detail/embed/EmbedCodeField';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { WebPage } from '@/platform/WebPage';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { HeroHeaderBackground } from '@/ui/theme/HeroHeaderBackground';
import { darkColors } from '@/ui/theme/palette';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import {
  getCallEmbedAddress,
  getCallEmbedCode,
  getEmbedSizeFromHeight,
  getEmbedSizeFromWidth,
} from './callEmbed';

interface EmbeddedCall {
  readonly org: Profile;
  readonly category: SubmissionCategory;
}

const TABS = [
  { value: 'embedCode', label: t('embedCode') },
  { value: 'image', label: t('imageLabel') },
] as const;

/** Gives what shows a call on the publisher's own site. */
export function CallForWorkEmbedModal(props: EmbeddedCall & { readonly onClose: () => void }) {
  const { width } = useWindowDimensions();
  const [tab, setTab] = useState<(typeof TABS)[number]['value']>('embedCode');
  const Tab = tab === 'image' ? ImageTab : EmbedCodeTab;
  return (
    <ContentModal
      accessibilityLabel={t('embed')}
      header={
        <View style={styles.header}>
          <View>
            <SegmentedSelect height={32} onChange={setTab} options={TABS} value={tab} />
          </View>
        </View>
      }
      onClose={props.onClose}
    >
      <View style={{ paddingHorizontal: isMobileWidth(width) ? 15 : 30 }}>
        <Tab category={props.category} org={props.org} />
      </View>
      <KeyboardSpacer />
      <ScrollToFocusedInput offset={100} />
      <BottomNavSpacer />
    </ContentModal>
  );
}

function EmbedCodeTab({ org, category }: EmbeddedCall) {
  const { colors } = useTheme();
  const [size, setSize] = useState({ width: 600, height: 300 });
  const address = getCallEmbedAddress(org.slug, category.slug);
  return (
    <>
      <View style={[styles.preview, { borderColor: colors.darkDivider }]}>
        <WebPage url={address} />
      </View>
      <EvenlySplitRow spacer={20}>
        <Field label={t('width')}>
          <Input
            onChange={(text) => setSize(getEmbedSizeFromWidth(text))}
            type="number"
            value={String(size.width)}
          />
        </Field>
        <Field label={t('height')}>
          <Input
            onChange={(text) => setSize(getEmbedSizeFromHeight(text))}
            type="number"
            value={String(size.height)}
          />
        </Field>
      </EvenlySplitRow>
      <EmbedCodeField code={getCallEmbedCode(address, size)} />
    </>
  );
}

/** For a picture of the screen: the call's own, with the publisher's logo. */
function ImageTab({ org, category }: EmbeddedCall) {
  const isWithheld = category.heroHasSensitiveContent && isSensitiveContentProhibitedPlatform();
  return (
    <View style={styles.imageTab}>
      <View style={styles.image}>
        <DarkTheme>
          {category.heroUuid && !isWithheld ? (
            <HeroHeaderBackground heroUuid={category.heroUuid} showNavPlaceholder={false} />
          ) : null}
          <View style={styles.logo}>
            <OrgLogo align="bottom" maxHeight={60} maxWidth={220} name={org.fullName} uuid={org.logoUuid} />
          </View>
        </DarkTheme>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 68, alignItems: 'center', justifyContent: 'center', paddingVertical: 10 },
  preview: { aspectRatio: 2, marginBottom: 20, borderWidth: 1 },
  imageTab: { minHeight: 602 },
  image: { aspectRatio: 2, overflow: 'hidden', backgroundColor: darkColors.bg },
  logo: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 100,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 30,
  },
});
