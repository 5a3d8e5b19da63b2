import { type Ref, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { getFixedPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { Submission } from '@/domain/submissions/submission';
import { setSubmissionPricingOption } from '@/domain/submissions/submissionApi';
import { useAppInsets } from '@/platform/safeArea';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { ADVERTISING_CONTRIBUTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { splitAdvertisingOptions } from './splitAdvertisingOptions';
import { SubmissionPricingOptions } from './SubmissionPricingOptions';

interface SubmitPricingOptionsModalProps {
  readonly ref?: Ref<ContentModalHandle>;
  readonly submission: Submission;
  readonly initialSelectedPricingOption?: PricingOption | null;
  /** Says above the heading which call it is. */
  readonly showOwnerInfo?: boolean;
  /** Told of the choice while it is being saved; a failure of that is the caller's. */
  readonly onChangeSelectedPricingOption: (
    option: PricingOption,
    isProOption: boolean,
    save: Promise<unknown>,
  ) => void;
  readonly onClose: () => void;
}

/** Asks how the member wants to submit. It takes one choice; its owner closes it. */
export function SubmitPricingOptionsModal(props: SubmitPricingOptionsModalProps) {
  const { ref, submission, initialSelectedPricingOption = null, onClose } = props;
  const { id, status, paid, category } = submission;
  const apiClient = useApiClient();
  const { isMobile } = useTheme();
  const { bottom } = useAppInsets();
  const [selectedOption, setSelectedOption] = useState(initialSelectedPricingOption);
  const [isLocked, setIsLocked] = useState(false);
  const isSentRef = useRef(false);

  const options = getFixedPricingOptions(category);
  const [contributions, advertising] = splitAdvertisingOptions(options, selectedOption, category.id);

  const choose = (option: PricingOption, isProOption: boolean) => {
    // Two fingers are faster than the next picture.
    if (isSentRef.current) return;
    isSentRef.current = true;
    setIsLocked(true);
    const save = setSubmissionPricingOption(apiClient, id, option.id, isProOption);
    setSelectedOption(option);
    props.onChangeSelectedPricingOption(option, isProOption, save);
  };
  const group = { canEdit: !paid && status === 'unfinished' && !isLocked, selectedOption, onSelect: choose };

  return (
    <ContentModal
      desktopWebMaxHeight="85%"
      desktopWebMaxWidth="1000px"
      header={<PickerHeader category={props.showOwnerInfo ? category : null} />}
      mobileWebHeight="90%"
      onClose={onClose}
      ref={ref}
      topSnapPoint="85%"
    >
      {contributions.length > 0 ? (
        <>
          {advertising.length > 0 ? <GroupHeading>{t('contribute')}</GroupHeading> : null}
          <SubmissionPricingOptions {...group} options={contributions} />
        </>
      ) : null}
      {advertising.length > 0 ? (
        <View style={contributions.length > 0 && styles.secondGroup}>
          <GroupHeading>{t('advertise')}</GroupHeading>
          <SubmissionPricingOptions {...group} options={advertising} />
        </View>
      ) : null}
      <View style={{ height: bottom + (isMobile ? 15 : 30) }} />
    </ContentModal>
  );
}

function PickerHeader({ category }: { readonly category: Submission['category'] | null }) {
  const { colors, isDesktop } = useTheme();
  return (
    <View style={styles.header}>
      {category ? (
        <Text center color={colors.semiMuted} numberOfLines={1} size={14} style={styles.call}>
          {`${category.owner.fullName} · ${category.title}`}
        </Text>
      ) : null}
      <Text accessibilityRole="header" center size={isDesktop ? 20 : 18} weight={600}>
        {t('selectAnOption')}
      </Text>
      <Text center color={colors.mutedText} size={14}>
        {t('changeOptionLater')}
      </Text>
    </View>
  );
}

function GroupHeading({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.groupHeading}>
      <Text size={16} weight={600}>
        {children}
      </Text>
      <HelpDocModalToggle articleId={ADVERTISING_CONTRIBUTION_ARTICLE_ID} closeLabel={t('done')}>
        {(open) => (
          <Pressable accessibilityRole="button" hitSlop={14} onPress={open}>
            <Text color={colors.semiMuted} size={14} textDecoration="underline">
              {t('howItWorks')}
            </Text>
          </Pressable>
        )}
      </HelpDocModalToggle>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 5, paddingTop: 25, paddingBottom: 20, paddingHorizontal: 15 },
  call: { maxWidth: 300 },
  groupHeading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 12,
    paddingHorizontal: 15,
  },
  secondGroup: { marginTop: 20 },
});
