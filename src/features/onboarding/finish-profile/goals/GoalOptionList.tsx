import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { creativeGoals, getGoalLabel, type OfferedGoal } from '@/features/profile-edit/goals/profileGoals';
import { Field } from '@/ui/controls/Field';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Textarea } from '@/ui/controls/Textarea';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { useTheme } from '@/ui/theme/themes';

import { CheckboxOptionCard } from './CheckboxOptionCard';
import { GOAL_ICONS } from './goalIcons';

interface GoalOptionListProps {
  readonly selectedGoals: readonly string[];
  readonly otherGoals: string | null;
  /** Those of a person by default. */
  readonly goalOptions?: readonly OfferedGoal[];
  readonly onChange: (goals: readonly string[]) => void;
  readonly onChangeOtherGoals: (text: string) => void;
}

/** The usual goals to tick, and room for any other in the member's own words. */
export function GoalOptionList(props: GoalOptionListProps) {
  const { selectedGoals, otherGoals, goalOptions = creativeGoals, onChange, onChangeOtherGoals } = props;
  const { colors } = useTheme();
  const [isWriting, setIsWriting] = useState(false);
  /** What was typed last: it stands there again after the sheet was dragged away, which hands nothing over. */
  const [typedText, setTypedText] = useState<string | null>(null);

  function toggle(goal: string) {
    onChange(
      selectedGoals.includes(goal) ? selectedGoals.filter((one) => one !== goal) : [...selectedGoals, goal],
    );
  }

  return (
    <View style={styles.list}>
      {goalOptions.map((goal) => (
        <GoalPressable isSelected={selectedGoals.includes(goal)} key={goal} onPress={() => toggle(goal)}>
          <CreativeGoalOptionCard goal={goal} selected={selectedGoals.includes(goal)} />
        </GoalPressable>
      ))}
      {otherGoals ? (
        <GoalPressable isSelected onPress={() => setIsWriting(true)}>
          <CheckboxOptionCard
            icon={
              <View style={[styles.disc, { backgroundColor: colors.accentLight }]}>
                <ProfileIcon color={colors.fg} size={24} />
              </View>
            }
            label={otherGoals}
            selected
          />
        </GoalPressable>
      ) : (
        <View style={styles.other}>
          <UnderlineButton color={colors.mutedText} onPress={() => setIsWriting(true)}>
            {t('somethingElse')}
          </UnderlineButton>
        </View>
      )}
      {isWriting ? (
        <OtherGoalsModal
          onClose={(text) => {
            setIsWriting(false);
            setTypedText(text);
          }}
          onDone={onChangeOtherGoals}
          text={typedText ?? otherGoals ?? ''}
        />
      ) : null}
    </View>
  );
}

interface CreativeGoalOptionCardProps {
  readonly goal: OfferedGoal;
  readonly selected: boolean;
}

export function CreativeGoalOptionCard({ goal, selected }: CreativeGoalOptionCardProps) {
  const Icon = GOAL_ICONS[goal];
  return <CheckboxOptionCard icon={<Icon />} label={getGoalLabel(goal)} selected={selected} />;
}

interface GoalPressableProps {
  readonly isSelected: boolean;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

function GoalPressable({ isSelected, onPress, children }: GoalPressableProps) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {children}
    </Pressable>
  );
}

interface OtherGoalsModalProps {
  readonly text: string;
  readonly onDone: (text: string) => void;
  readonly onClose: (text: string) => void;
}

function OtherGoalsModal({ text, onDone, onClose }: OtherGoalsModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const textRef = useRef(text);
  return (
    <ContentModal
      accessibilityLabel={t('otherGoalsQuestion')}
      onBeforeClose={() => {
        onDone(textRef.current);
        return true;
      }}
      onClose={() => onClose(textRef.current)}
      ref={sheetRef}
      topSnapPoint="90%"
    >
      <View style={styles.editor}>
        <Field label={t('otherGoalsQuestion')}>
          <Textarea
            autoFocus
            defaultValue={text}
            maxHeight={200}
            minHeight={200}
            onChange={(newText) => {
              textRef.current = newText;
            }}
          />
        </Field>
        <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
          {t('done')}
        </SimpleButton>
        <KeyboardSpacer />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  pressed: { opacity: 0.75 },
  disc: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 23,
  },
  other: { alignItems: 'flex-start' },
  editor: { gap: 20, padding: 20 },
});
