import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Credit } from '@/domain/works/work';
import { CreditButton } from '@/features/people/cards/CreditButton';
import { EditCreditButton } from '@/features/people/cards/EditCreditButton';
import { RemoveCreditButton } from '@/features/people/cards/RemoveCreditButton';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { Hoverable } from '@/ui/controls/Hoverable';
import { useSubjectLabels } from '@/ui/controls/subject';
import { Tooltip } from '@/ui/controls/Tooltip';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { TextLink } from '@/ui/navigation/Link';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useWorkSetFrame } from '../set/EditableWorkSetContext';
import { EditableCreditProfileInfo } from './EditableCreditProfileInfo';

interface EditableCreditItemProps {
  readonly credit: Credit;
  /** The credit of whoever the work is added for. */
  readonly isForProfile: boolean;
  /** Tells the member, who chose this person again, that the credit is here. */
  readonly showAlreadyCreditedAlert: boolean;
  readonly onSelect?: (credit: Credit) => void;
  readonly onEdit?: (credit: Credit) => void;
  readonly onApprove?: (credit: Credit) => void;
  readonly onRemove?: (credit: Credit) => void;
  readonly onHover?: (credit: Credit | null) => void;
}

/** One credit, with what the member may do to it. */
export function EditableCreditItem(props: EditableCreditItemProps) {
  const { credit, isForProfile, showAlreadyCreditedAlert, onEdit, onApprove, onRemove, onHover } = props;
  const { creditedProfile, specialtyNames, suggestedByProfile } = credit;
  const { fullName } = creditedProfile;
  const name = useSubjectLabels()(fullName);
  const { purpose } = useWorkSetFrame();
  const { colors, theme } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const isSuggested = credit.status === 'suggested';
  const press = props.onSelect ?? onEdit;

  const askToRemove = async () => {
    const cleanName = getCleanName(fullName, creditedProfile.defaultSpecialtyName);
    const isConfirmed = await showConfirmDialog({
      theme,
      title: isForProfile ? t('removeCreditTitle') : t('removeCreditName', { name: cleanName }),
      message: t(isForProfile ? 'removeCreditMessageOwner' : 'pleaseConfirm'),
      confirmLabel: t('removeCredit'),
      confirmColor: colors.destructiveFg,
      cancelLabel: t('cancel'),
    });
    if (isConfirmed) onRemove?.(credit);
  };

  return (
    <Hoverable onChange={(isHovered) => onHover?.(isHovered ? credit : null)} style={styles.row}>
      {() => (
        <>
          <View style={styles.person}>
            {isSuggested && suggestedByProfile ? <SuggestedBy profile={suggestedByProfile} /> : null}
            <Pressable
              accessibilityRole={press && 'button'}
              disabled={!press}
              onPress={() => press?.(credit)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <EditableCreditProfileInfo
                profile={creditedProfile}
                specialtyNames={specialtyNames}
                warnsOfInstagram={purpose === 'submission'}
              />
            </Pressable>
          </View>
          {onEdit || onRemove ? (
            <View style={styles.actions}>
              <AutoScroll
                delay={100}
                enabled={showAlreadyCreditedAlert}
                top={insets.top + topNavHeight + subnavHeight + 40}
                verticalOnly
              >
                <Tooltip
                  bg={colors.infoAlertBg}
                  placement="bottom"
                  tip={t('alreadyCreditedTapToAdd', { name: fullName })}
                  visible={showAlreadyCreditedAlert}
                >
                  {isSuggested && onApprove ? (
                    <ApproveButton name={name} onPress={() => onApprove(credit)} />
                  ) : onEdit ? (
                    <EditCreditButton bg={colors.transparent} name={name} onEdit={() => onEdit(credit)} />
                  ) : null}
                </Tooltip>
              </AutoScroll>
              {onRemove && (!isForProfile || purpose === 'edit') ? (
                <View style={styles.remove}>
                  <RemoveCreditButton
                    bg={isSuggested ? colors.rejectButtonBg : colors.transparent}
                    isSuggested={isSuggested}
                    name={name}
                    onRemove={() => void askToRemove()}
                  />
                </View>
              ) : null}
            </View>
          ) : null}
        </>
      )}
    </Hoverable>
  );
}

function SuggestedBy({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const link = { ...getProfileRoute(profile.slug), size: 12, textDecoration: 'underline' } as const;
  return (
    <Text color={colors.inlineAlertTextFg} size={12} style={styles.suggestedBy}>
      <T
        components={[{ component: TextLink, props: { ...link, color: colors.inlineAlertTextFg } }]}
        id="suggestedByName"
        values={{ name: profile.fullName }}
      />
    </Text>
  );
}

interface ApproveButtonProps {
  /** Whose credit it is. */
  readonly name: string;
  readonly onPress: () => void;
}

/** Accepts a suggested credit, at the end of its row. */
export function ApproveButton({ name, onPress }: ApproveButtonProps) {
  const { colors } = useTheme();
  return (
    <CreditButton
      accessibilityLabel={`${t('approve')}: ${name}`}
      bg={colors.approveButtonBg}
      borderWidth={0}
      onPress={onPress}
    >
      <CheckThickIcon color={colors.defaultButtonFg} size={14} />
    </CreditButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 10 },
  person: { flex: 1 },
  pressed: { opacity: 0.6 },
  suggestedBy: { marginTop: 6 },
  actions: { flexDirection: 'row', alignItems: 'center', width: 78, minHeight: 32 },
  remove: { position: 'absolute', right: 0 },
});
