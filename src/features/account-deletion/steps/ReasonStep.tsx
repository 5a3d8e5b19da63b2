import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContactRoute } from '@/navigation/routeHelpers';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { TextLink } from '@/ui/navigation/Link';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type DeleteType, OrgDeleteReasons, PersonalDeleteReasons } from '../deleteRules';
import { MakePrivateCard } from './MakePrivateCard';
import { StepFooter } from './StepFooter';
import type { DeleteStepProps } from './stepProps';

const TEXTS = {
  personalDelete: {
    title: 'deleteYourAccount',
    subtitle: 'deleteRequestBeginMessage',
    question: 'whyDoYouWantToDelete',
    leave: 'neverMindKeepAccount',
  },
  orgOwnerDelete: {
    title: 'deleteAllProfilesHeading',
    subtitle: 'deleteAllProfilesWarning',
    question: 'whyDoYouWantToDelete',
    leave: 'neverMindKeepAccount',
  },
  orgDelete: {
    title: 'deleteYourBusinessProfile',
    subtitle: 'deleteYourBusinessProfileWarning',
    question: 'whyDeleteBusinessProfile',
    leave: 'neverMindKeepProfile',
  },
} as const satisfies Record<DeleteType, object>;

const CAN_BE_PRIVATE: readonly (string | null)[] = [
  PersonalDeleteReasons.Privacy,
  PersonalDeleteReasons.Other,
];

interface ReasonStepProps extends Omit<DeleteStepProps, 'onContinue'> {
  /** Takes the reason, if the member gave one. */
  readonly onContinue: (reason: string | null) => void;
}

export function ReasonStep({ wizard, onContinue, onLeave }: ReasonStepProps) {
  const { colors } = useTheme();
  const [reason, setReason] = useState<string | null>(null);
  const [isCardClosed, setIsCardClosed] = useState(false);
  const texts = TEXTS[wizard.deleteType];
  const isOrg = wizard.deleteType === 'orgDelete';
  const reasons: readonly string[] = Object.values(isOrg ? OrgDeleteReasons : PersonalDeleteReasons);

  return (
    <View style={styles.column}>
      <StartStepHeading subtitle={t(texts.subtitle)} title={t(texts.title)} />
      <View style={styles.question}>
        <Text accessibilityRole="header" color={colors.fg} lineHeight={1.3} size={16} weight={600}>
          {t(texts.question)}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
          {t('cancelResponseOptionalHavingIssues')}{' '}
          <TextLink
            {...getContactRoute({ subject: 'Help (via account delete)', path: '' })}
            color={colors.fg}
            textDecoration="underline"
          >
            {t('weCanHelp')}
          </TextLink>
        </Text>
      </View>
      <RadioSelect
        onChange={setReason}
        options={reasons.map((value) => ({ value, label: value }))}
        value={reason}
      />
      {!isOrg && !isCardClosed && CAN_BE_PRIVATE.includes(reason) ? (
        <MakePrivateCard onClose={() => setIsCardClosed(true)} />
      ) : null}
      <View style={styles.footer}>
        <StepFooter
          leaveLabel={t(texts.leave)}
          onContinue={() => onContinue(reason)}
          onLeave={onLeave}
          supportSubject="Help (via delete request reason step)"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20 },
  question: { gap: 8, marginTop: 15 },
  footer: { marginTop: 10 },
});
