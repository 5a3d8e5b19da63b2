import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isPricingOptionPayForPlacement } from '@/domain/calls/pricingOptionRules';
import { ADVERTISING_CONTRIBUTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { QuietLink } from '../QuietLink';
import { FieldWithAside } from './FieldWithAside';
import type { OptionDraft } from './optionDraft';
import { OptionTypeSelect } from './OptionTypeSelect';

interface OptionTypeFieldProps {
  readonly draft: OptionDraft;
  /** The member chose a type. */
  readonly onChange: (changes: Partial<OptionDraft>) => void;
  /** The type follows the list that is shown or hidden; that alone is no change. */
  readonly onFollow: (changes: Partial<OptionDraft>) => void;
}

/** Whether the option sells a place or takes contributions: as its price and features say, or as the member does. */
export function OptionTypeField({ draft, onChange, onFollow }: OptionTypeFieldProps) {
  const { price, features, reviewType, payForPlacement } = draft;
  const { colors } = useTheme();
  const [wasChosen] = useState(payForPlacement !== null);
  const [isOpen, setIsOpen] = useState(wasChosen);
  const isAdvertising = isPricingOptionPayForPlacement({ price, features, pricingOptionTypeStr: reviewType });
  const select = (
    <OptionTypeSelect
      hasAuto={wasChosen}
      isAdvertising={isAdvertising}
      onChange={(next) => onChange({ payForPlacement: next })}
      value={payForPlacement}
    />
  );

  return (
    <FieldWithAside aside={<LearnMore />} label={t('optionType')}>
      {wasChosen ? (
        select
      ) : (
        <View style={[styles.box, { borderColor: colors.darkDivider }]}>
          <View style={styles.head}>
            <Text size={16} weight={600}>
              {t(isAdvertising ? 'advertising' : 'contribution')}
            </Text>
            <QuietLink
              onPress={() => {
                setIsOpen(!isOpen);
                onFollow({ payForPlacement: isOpen ? null : isAdvertising });
              }}
            >
              {t(isOpen ? 'cancel' : 'edit')}
            </QuietLink>
          </View>
          <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
            {t(isAdvertising ? 'advertisingOptionDesc' : 'contributionOptionDesc')}{' '}
            {t(isAdvertising ? 'advertisingListed' : 'contributionListed')}
          </Text>
          {isOpen ? <SlideIn style={styles.select}>{select}</SlideIn> : null}
        </View>
      )}
    </FieldWithAside>
  );
}

function LearnMore() {
  return (
    <HelpDocModalToggle articleId={ADVERTISING_CONTRIBUTION_ARTICLE_ID}>
      {(open) => <QuietLink onPress={open}>{t('learnMore')}</QuietLink>}
    </HelpDocModalToggle>
  );
}

const styles = StyleSheet.create({
  box: { gap: 13, padding: 15, paddingTop: 18, borderWidth: 1, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  select: { marginTop: 8, marginBottom: -8 },
});
