import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { splitIntoGroups } from '@/core/lists';
import { t } from '@/core/texts/translations';
import type { CityInfo } from '@/domain/places/cities';
import { SpecialtyIcon } from '@/domain/specialties/SpecialtyIcon';
import { SpecialtySelector } from '@/features/people/specialties/SpecialtySelector';
import { useRouter } from '@/navigation/router';
import { ChoiceButton } from '@/ui/controls/ChoiceButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { Link } from '@/ui/navigation/Link';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { getSpecialtySearchRoute, getSpecialtyShortcuts } from './specialtyShortcuts';

interface ContentProps {
  readonly viewerSpecialtyName: string | null;
  readonly viewerCity: CityInfo | null;
  /** Of the organisation that the viewer represents. */
  readonly orgSpecialtyName: string | null;
}

/** The shortest ways to somebody of a trade. */
export function DiscoverSpecialtySearchSection({
  paddingLeft,
  ...contentProps
}: ContentProps & { readonly paddingLeft: number }) {
  return (
    <View style={styles.section}>
      <DiscoverSectionTitle paddingLeft={paddingLeft} title={t('findPeople')} />
      <ScrollViewWithContext
        contentContainerStyle={{ paddingHorizontal: paddingLeft }}
        horizontal
        id="discover-specialty-search"
        showsHorizontalScrollIndicator={false}
      >
        <DiscoverSpecialtySearchSectionContent {...contentProps} />
      </ScrollViewWithContext>
    </View>
  );
}

function DiscoverSpecialtySearchSectionContent(props: ContentProps) {
  const { viewerCity } = props;
  const { isMobile, colors } = useTheme();
  const router = useRouter();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  const columnWidth = 240 * useTextScale(1.3);
  const look = { iconWidth: 50, textSize: 14, textWeight: 500 } as const;

  const shortcuts = getSpecialtyShortcuts({ ...props, isMobile: Boolean(isMobile) });
  const buttons = [
    ...shortcuts.map(({ value, label }) => (
      <Link key={value} {...getSpecialtySearchRoute(value, viewerCity)}>
        <ChoiceButton {...look} icon={<SpecialtyIcon size={30} specialtyName={value} />} label={label} />
      </Link>
    )),
    <Pressable accessibilityRole="button" key="more" onPress={() => setIsChoosing(true)}>
      <ChoiceButton
        {...look}
        icon={<MoreIcon color={colors.submissionAccepted} size={20} />}
        label={t('moreTrades')}
      />
    </Pressable>,
  ];

  return (
    <View style={styles.columns}>
      {splitIntoGroups(buttons, 2).map((pair, index) => (
        <View key={index} style={[styles.column, { width: columnWidth }]}>
          {pair}
        </View>
      ))}
      {isChoosing ? (
        <ContentModal onClose={() => setIsChoosing(false)} ref={sheetRef}>
          <View style={styles.sheet}>
            <Text accessibilityRole="header" center size={18} weight={600}>
              {t('whoToWorkWith')}
            </Text>
            <SpecialtySelector
              onChange={(specialtyName) => {
                if (!specialtyName) return;
                sheetRef.current?.dismiss();
                router.navigate(getSpecialtySearchRoute(specialtyName, viewerCity));
              }}
              optionSet="search"
              specialty={null}
            />
          </View>
        </ContentModal>
      ) : null}
    </View>
  );
}

export { DiscoverSpecialtySearchSectionContent as DiscoverSpecialtySearchSectionContentClient };

const styles = StyleSheet.create({
  section: { gap: 15, paddingBottom: 20 },
  columns: { flexDirection: 'row', gap: 10 },
  column: { gap: 10 },
  sheet: { gap: 30, paddingHorizontal: 20, paddingVertical: 20 },
});
