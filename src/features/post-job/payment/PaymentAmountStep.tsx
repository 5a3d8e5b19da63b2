import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getJobRateTypeOptions } from '@/domain/jobs/jobOptions';
import { parseTypedAmount } from '@/domain/money/money';
import { BasicChoiceRadioButton } from '@/features/jobs/inputs/BasicChoiceRadioButton';
import { CurrencyCodeAndAmountInput } from '@/features/jobs/inputs/CurrencyCodeAndAmountInput';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepFields } from '../steps/useStepFields';
import { withJobPost } from '../steps/withJobPost';
import { type Budget, getBudget, isAmountEntered, isSameBudget } from './paymentAnswers';

/** Asks how the job is paid, and how much. */
export const PaymentAmountStep = withJobPost(PaymentAmountStepContent);

function PaymentAmountStepContent({ jobPost, loading, onContinue }: StepPropsWithPost<'paymentAmount'>) {
  const stored = getBudget(jobPost);
  const [{ budget }, change, news] = useStepFields({ budget: stored }, { isSame: isSameBudget });
  const setBudget = (changes: Partial<Budget>) => change({ budget: { ...budget, ...changes } });
  const [hasChosen, setHasChosen] = useState(false);
  const { currencyCode, amount } = budget;
  // A new draft says "negotiable" before anybody chose it.
  const isUnasked = budget.rateType === 'negotiable' && !jobPost.description && !hasChosen;
  const rateType = isUnasked ? null : budget.rateType;
  const isComplete = rateType !== null && (rateType === 'negotiable' || isAmountEntered(amount));
  const goOn = () => {
    if (!isComplete || loading) return;
    const isNew = !isSameBudget(budget, stored);
    onContinue(isNew ? { rateType, currencyCode, ...parseTypedAmount(amount) } : {});
  };

  const renderDetail = () =>
    rateType === 'negotiable' ? (
      <AmountHint />
    ) : (
      <View style={styles.amount}>
        <CurrencyCodeAndAmountInput
          autoFocus
          currencyCode={currencyCode}
          initialCurrencyAmount={amount}
          key={news.budget}
          onChangeCurrencyAmount={(next) => setBudget({ amount: next })}
          onChangeCurrencyCode={(next) => setBudget({ currencyCode: next })}
          onSubmitEditing={goOn}
        />
      </View>
    );

  return (
    <StartStepLayout
      buttons={<ContinueButton disabled={!isComplete} loading={loading} onPress={goOn} />}
      contentAlign="top"
      isBusy={loading}
      paddingTop={100}
    >
      <StartStepHeading subtitle={postJobFormWords.budgetSubtitle} title={postJobFormWords.budgetTitle} />
      <View accessibilityRole="radiogroup" style={styles.options}>
        {getJobRateTypeOptions().map(({ value, label, emoji, bg }) => (
          <BasicChoiceRadioButton
            extraContent={value === rateType ? renderDetail() : null}
            icon={
              <View style={[styles.badge, { backgroundColor: bg }]}>
                <Text size={18}>{emoji}</Text>
              </View>
            }
            key={value}
            label={label}
            onPress={() => {
              setHasChosen(true);
              setBudget({ rateType: value });
            }}
            selected={value === rateType}
          />
        ))}
      </View>
    </StartStepLayout>
  );
}

function AmountHint() {
  const { colors } = useTheme();
  return (
    <View style={styles.hint}>
      <InfoCircleOutlineIcon color={colors.semiMuted} size={20} />
      <Text color={colors.semiMuted} lineHeight={1.3} size={14} style={styles.hintText}>
        {postJobFormWords.amountIsFaster}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: 10, marginTop: 30 },
  badge: { width: 39, height: 39, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  amount: { paddingHorizontal: 15, paddingBottom: 15 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 18, paddingBottom: 15 },
  hintText: { flex: 1 },
});
