import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import { createUnclaimedOrg } from '@/domain/profile/creditedProfileApi';
import type { Profile } from '@/domain/profile/profile';
import { sortProfileAgencies } from '@/domain/profile/profileNames';
import { AGENCY_SPECIALTY } from '@/domain/specialties/specialties';
import { ProfileAutocomplete, type ProfileChoice } from '@/features/people/search/ProfileAutocomplete';
import { getFocusedInput } from '@/platform/focusedInput';
import { isReducedMotion } from '@/platform/motion';
import { useAppInsets } from '@/platform/safeArea';
import { IconButton } from '@/ui/controls/IconButton';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { AgencyIcon } from '@/ui/icons/AgencyIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { buildAgencySearchResults, useAgencySearch } from './useAgencySearch';

/** Browsers fill in fields that ask for a name; the joints between the letters keep them from it. */
const FIRST_PLACEHOLDER = 'Ent\u200ber ag\u200be\u200bn\u200bcy \u200bn\u200bam\u200be';
const NEXT_PLACEHOLDER = 'Ad\u200bd a\u200bno\u200b\u200bther a\u200bgenc\u200by';

interface EditableAgenciesProps {
  /** The owner keeps the list. */
  readonly agencies: readonly Profile[];
  readonly itemHeight?: number;
  readonly inputStyle?: StyleProp<TextStyle>;
  /** At the left of the field. */
  readonly icon?: ReactNode;
  readonly onAdd: (agency: Profile) => void;
  readonly onRemove: (slug: string) => void;
}

/** The agencies that represent somebody, with a search for more. One that nobody knows yet is created. */
export function EditableAgencies(props: EditableAgenciesProps) {
  const { agencies, itemHeight = 55, icon, onAdd, onRemove } = props;
  const { colors } = useTheme();
  const { top } = useAppInsets();
  const apiClient = useApiClient();
  const [newName, setNewName] = useState<string | null>(null);
  const search = useAgencySearch(agencies);
  const [isFocused, changeFocus] = useFocusFollower();
  const onAddRef = useLatestRef(onAdd);

  const choose = async (choice: ProfileChoice) => {
    if (newName !== null) return false;
    if ('id' in choice) {
      onAdd(choice);
      return true;
    }
    if (agencies.some(({ fullName }) => fullName === choice.fullName)) return true;
    setNewName(choice.fullName);
    const agency = await createAgency(apiClient, choice.fullName);
    setNewName(null);
    if (agency) onAddRef.current(agency); // the list may have changed meanwhile
    return agency !== null;
  };

  const inputStyle = props.inputStyle ?? {
    height: itemHeight,
    paddingLeft: 50,
    color: colors.lightInputFg,
    backgroundColor: colors.lightInputBg,
    borderColor: colors.lightInputBg,
  };

  return (
    <View>
      {sortProfileAgencies(agencies).map(({ slug, fullName }) => (
        <AgencyItem fullName={fullName} itemHeight={itemHeight} key={slug} onRemove={() => onRemove(slug)} />
      ))}
      {newName === null ? null : (
        <View style={styles.pending}>
          <AgencyItem fullName={newName} itemHeight={itemHeight} />
        </View>
      )}
      <AutoScroll delay={100} enabled={isFocused} top={top + 60} verticalOnly>
        <View>
          <ProfileAutocomplete
            allowNewProfile
            allowNewProfileText="Add agency"
            buildResults={buildAgencySearchResults}
            id="agency-autocomplete"
            inputClass={inputStyle}
            isCreditSearch
            onChange={choose}
            onChangeFocused={changeFocus}
            placeholder={agencies.length > 0 ? NEXT_PLACEHOLDER : FIRST_PLACEHOLDER}
            placeholderTextColor={colors.mutedText}
            searchProfiles={search}
          />
          <View style={styles.icon}>{icon ?? <AgencyIcon color={colors.mutedText} size={30} />}</View>
        </View>
      </AutoScroll>
    </View>
  );
}

interface AgencyItemProps {
  readonly fullName: string;
  readonly itemHeight: number;
  readonly onRemove?: () => void;
}

function AgencyItem({ fullName, itemHeight, onRemove }: AgencyItemProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.item, { height: itemHeight }]}>
      <Text color={colors.fg} numberOfLines={1} size={16} style={styles.name} weight={500}>
        {fullName}
      </Text>
      {onRemove ? (
        <IconButton
          color={colors.semiMuted}
          icon={XThinIcon}
          label={`${t('remove')}: ${fullName}`}
          onPress={onRemove}
          size={14}
        />
      ) : null}
    </View>
  );
}

async function createAgency(apiClient: ApiClient, fullName: string): Promise<Profile | null> {
  try {
    return await createUnclaimedOrg(apiClient, { fullName, defaultSpecialtyName: AGENCY_SPECIALTY });
  } catch (error) {
    tellFailure(error, t('unableToAddAgency'));
    return null;
  }
}

/** Follows the field's focus, and goes back to the top of the screen when the member is done with it. */
function useFocusFollower() {
  const { scrollHandleRef } = useScrollContext();
  const [isFocused, setIsFocused] = useState(false);

  const change = (focused: boolean) => {
    // Somebody who writes in the next field already stays there.
    if (isFocused && !focused && !getFocusedInput()) {
      scrollHandleRef.current?.scrollTo({ y: 0, animated: !isReducedMotion() });
    }
    setIsFocused(focused);
  };
  return [isFocused, change] as const;
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 13 },
  name: { flex: 1 },
  pending: { opacity: 0.5 },
  icon: {
    position: 'absolute',
    top: 0,
    left: 15,
    height: 55,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
