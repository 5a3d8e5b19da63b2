import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useSubjectLabels } from '@/ui/controls/subject';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

export interface WebsiteWidgetActions {
  /** Switches the page on, if need be, and opens the customizer. */
  readonly onCustomize: () => void;
  readonly onEditLinks: () => void;
  readonly onShare: () => void;
}

interface WebsiteWidgetButtonsProps extends WebsiteWidgetActions {
  readonly page: 'home' | 'links';
  readonly isOn: boolean;
  readonly loading: boolean;
  readonly websiteEnabled: boolean;
}

export function WebsiteWidgetButtons(props: WebsiteWidgetButtonsProps) {
  const { page, isOn, loading, websiteEnabled, onCustomize, onEditLinks, onShare } = props;
  const labelOf = useSubjectLabels();
  if (!isOn) {
    return (
      <View style={styles.row}>
        <SimpleButton
          accessibilityLabel={labelOf(t('activate'))}
          disabled={loading}
          height={42}
          loading={loading}
          onPress={onCustomize}
          style="primary"
        >
          {t('activate')}
        </SimpleButton>
      </View>
    );
  }

  // The look of both pages is the website's, while there is one.
  const buttons = {
    links: page === 'links' && {
      label: t(websiteEnabled ? 'editLinks' : 'links'),
      onPress: onEditLinks,
    },
    customize: (page === 'home' || !websiteEnabled) && { label: t('customize'), onPress: onCustomize },
    share: { label: t('share'), onPress: onShare },
  };
  return (
    <View style={styles.row}>
      <EvenlySplitRow spacer={8}>
        {Object.entries(buttons).map(([name, button]) =>
          button ? (
            <SimpleButton
              accessibilityLabel={labelOf(button.label)}
              height={42}
              key={name}
              onPress={button.onPress}
              style="outline"
              textSize={14}
            >
              {button.label}
            </SimpleButton>
          ) : null,
        )}
      </EvenlySplitRow>
    </View>
  );
}

const styles = StyleSheet.create({ row: { width: '100%', maxWidth: 340 } });
