import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { Field, LabelText } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { InputWithIcon } from '@/ui/controls/InputWithIcon';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AgencyInput } from './AgencyInput';
import { ClaimedProfileInstagramMissing } from './ClaimedProfileInstagramMissing';
import { type CreditedPerson, hasProfile, isAgencyAsked } from './creditForm';
import { MultiSpecialtyAutocomplete } from './MultiSpecialtyAutocomplete';
import { NameChangeConfirmation } from './NameChangeConfirmation';

interface CreditFormFieldsProps {
  readonly person: CreditedPerson | null;
  readonly canEditPerson: boolean;
  readonly canSetCopyright: boolean;
  readonly specialtyNames: readonly string[];
  readonly forProfile: Profile;
  /** The name has become another one, and nobody has said yet whether the person has too. */
  readonly isNameInQuestion: boolean;
  readonly onAddNewCredit: () => void;
  readonly onConfirmName: () => void;
  readonly onChangeSpecialties: (names: readonly string[]) => void;
}

/** The inputs of a credit, inside its form. */
export function CreditFormFields(props: CreditFormFieldsProps) {
  const { person, canEditPerson, canSetCopyright, specialtyNames } = props;
  const profile = hasProfile(person) ? person : null;
  const isInstagramMissing = Boolean(profile && !profile.instagramUrl);

  return (
    <>
      {profile && !canEditPerson ? <PersonHeader profile={profile} /> : <NameField {...props} />}
      <Field label={t('contributions')}>
        <CustomInput name="specialtyNames">
          {({ error, inputRef }) => (
            <MultiSpecialtyAutocomplete
              defaultValue={specialtyNames}
              error={error}
              inputRef={inputRef}
              onChange={props.onChangeSpecialties}
              specialtyOptions="credit"
            />
          )}
        </CustomInput>
      </Field>
      {canEditPerson && isAgencyAsked(person, specialtyNames) ? (
        <SlideIn>
          <Field label={t('agency')}>
            <CustomInput name="agencies">
              {({ defaultValue, onChange }) => (
                <AgencyInput defaultValue={defaultValue as readonly Profile[]} onChange={onChange} />
              )}
            </CustomInput>
          </Field>
        </SlideIn>
      ) : null}
      {canEditPerson ? <InstagramField isMissing={isInstagramMissing} /> : null}
      {canSetCopyright ? (
        <Field label={t('copyrightHolder')}>
          <SegmentedSelect
            className={styles.choice}
            height={36}
            name="copyrightHolder"
            optionClassName={styles.half}
            options={[
              { value: true, label: t('yes') },
              { value: false, label: t('no') },
            ]}
          />
        </Field>
      ) : null}
      {profile && !canEditPerson && isInstagramMissing ? (
        <ClaimedProfileInstagramMissing creditedProfile={profile} forProfile={props.forProfile} />
      ) : null}
    </>
  );
}

function PersonHeader({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const isDeleted = Boolean(profile.deletedDate);
  return (
    <View style={styles.header}>
      <View style={styles.person}>
        <CircleHeadshot hideRing profile={profile} size={48} />
        <Text color={colors.fg} size={16} style={styles.name} weight={500}>
          {profile.fullName}
        </Text>
      </View>
      {profile.locked || isDeleted ? (
        <View style={styles.lock}>
          <LockIcon color={colors.mutedText} size={12} />
          <Text color={colors.mutedText} size={13} style={styles.name}>
            {t(isDeleted ? 'profileRemovedFromPelgra' : 'profileLockedDescription')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

function NameField({ person, isNameInQuestion, onAddNewCredit, onConfirmName }: CreditFormFieldsProps) {
  return (
    <Field label={t('fullName')}>
      <CustomInput name="fullName">
        {({ inputRef }) => (
          <>
            <Input
              autoComplete="off"
              autoCorrect={false}
              autoFocus={!person?.fullName}
              name="fullName"
              placeholder={t('enterFullName')}
              readOnly={hasProfile(person) && person.profileType === 'organization'}
            />
            {isNameInQuestion ? (
              <SlideIn>
                <NameChangeConfirmation
                  fullName={person?.fullName}
                  onAddNew={onAddNewCredit}
                  onConfirm={() => {
                    onConfirmName();
                    inputRef.current?.focus();
                  }}
                />
              </SlideIn>
            ) : null}
          </>
        )}
      </CustomInput>
    </Field>
  );
}

function InstagramField({ isMissing }: { readonly isMissing: boolean }) {
  const { colors } = useTheme();
  const label = t('instagram');
  return (
    <Field
      label={
        isMissing ? (
          <View style={styles.label}>
            <LabelText>{label}</LabelText>
            <ErrorFilledIcon color={colors.inlineAlertTextFg} size={14} />
          </View>
        ) : (
          label
        )
      }
    >
      <InputWithIcon
        accessibilityLabel={isMissing ? label : undefined}
        autoComplete="off"
        icon={<InstagramIcon color={colors.muted} size={24} />}
        name="instagramUrl"
        placeholder={t('enterUsername')}
        type="url"
      />
    </Field>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingBottom: 24 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
  lock: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  choice: { width: 140 },
  half: { flex: 1 },
});
