import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getGridSizeOptions, getPhotoSourceOptions, type WebsiteCustomizerOption } from './customizerOptions';
import { OptionChip } from './OptionChip';
import { WebsiteCustomizerOptionList } from './WebsiteCustomizerOptionList';

export const PHOTO_OPTIONS_WIDTH = 280;

interface PhotoOptionsProps {
  readonly templateSettings: WebsiteTemplateSettings;
  /** On the button to the works that the member picks; `null` leaves it out. */
  readonly manageLabel: string | null;
  readonly onManage: () => void;
  readonly onSelectOption: (option: WebsiteCustomizerOption) => void;
}

export function PhotoOptions(props: PhotoOptionsProps) {
  const { templateSettings, manageLabel, onManage, onSelectOption } = props;
  const { colors } = useTheme();
  const list = {
    onSelectOption,
    templateSettings,
    render: ({ label }: WebsiteCustomizerOption, selected: boolean) => (
      <OptionChip height={32} selected={selected} style={styles.chip}>
        <Text size={14} weight={500}>
          {label}
        </Text>
      </OptionChip>
    ),
  };

  return (
    <View style={[styles.card, { borderColor: colors.darkDivider, backgroundColor: colors.panel1 }]}>
      <ScrollViewWithContext style={styles.scroller}>
        <View style={styles.content}>
          <Heading>{t('photoSource')}</Heading>
          <WebsiteCustomizerOptionList
            {...list}
            label={t('photoSource')}
            options={getPhotoSourceOptions(templateSettings)}
          />
          {manageLabel && templateSettings.workSort === 'custom' ? (
            <SimpleButton height={38} onPress={onManage} style="primary" textSize={14}>
              {manageLabel}
            </SimpleButton>
          ) : null}
          <Heading>{t('gridSize')}</Heading>
          <WebsiteCustomizerOptionList
            {...list}
            label={t('gridSize')}
            options={getGridSizeOptions(templateSettings)}
          />
        </View>
      </ScrollViewWithContext>
    </View>
  );
}

function Heading({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Text accessibilityRole="header" center color={colors.semiMuted} size={13} weight={500}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    width: PHOTO_OPTIONS_WIDTH,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)',
  },
  scroller: { maxHeight: 450 },
  content: { gap: 12, padding: 14 },
  chip: { paddingHorizontal: 10 },
});
