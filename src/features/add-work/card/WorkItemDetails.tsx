import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { WorkSensitiveContentMarker } from '@/features/safety/sensitive-content/WorkSensitiveContentMarker';
import { useSubjectLabels } from '@/ui/controls/subject';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { WardrobeIcon } from '@/ui/icons/WardrobeIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SensitiveContentToggle } from '../SensitiveContentToggle';
import { useWorkSetFrame } from '../set/EditableWorkSetContext';
import { getCurrentWork } from '../set/workItems';
import type { EditableWorkSetItem } from '../set/workSet';
import { EditableTextItem } from './EditableTextItem';
import { WorkGenresField } from './WorkGenresField';

export interface WorkItemDetailsProps {
  readonly item: EditableWorkSetItem;
  readonly wardrobeCreditsRequired?: boolean;
  readonly showGenres?: boolean;
  readonly contextualContentCategorySlug?: string | null;
}

/** All that can be said about a photo beside its credits. */
export function WorkItemDetails(props: WorkItemDetailsProps) {
  const { item, wardrobeCreditsRequired, showGenres = true } = props;
  const { purpose, updateWorkInfo } = useWorkSetFrame();
  const isAlwaysOpen = purpose === 'submission';
  const [isOpen, setIsOpen] = useState(isAlwaysOpen);
  // What the member chose counts until the photo fails, and this with it.
  const [chosenMark, setChosenMark] = useState<boolean | null>(null);
  const work = getCurrentWork(item);
  const metadata = item.status === 'synced' ? item.workMetadata : null;
  const isSensitive = chosenMark ?? metadata?.workHasSensitiveContent ?? false;

  const toggleSensitiveContent = () => {
    setChosenMark(!isSensitive);
    return updateWorkInfo(item, { hasSensitiveContent: !isSensitive });
  };

  return (
    <>
      {isAlwaysOpen ? null : <ShowMoreLine isOpen={isOpen} onToggle={() => setIsOpen(!isOpen)} />}
      {isOpen ? (
        <SlideIn>
          <EditableTextItem
            fieldLabel={t('wardrobeCredits')}
            fieldPlaceholder={t('enterWardrobeCredits')}
            icon={WardrobeIcon}
            onChange={(wardrobeCreditsText) => updateWorkInfo(item, { wardrobeCreditsText })}
            required={wardrobeCreditsRequired}
            value={work.wardrobeCreditsText}
          />
          <EditableTextItem
            fieldLabel={t('caption')}
            fieldPlaceholder={t('saySomethingAboutThisPhoto')}
            icon={EditIcon}
            onChange={(caption) => updateWorkInfo(item, { caption })}
            value={work.caption}
          />
          {showGenres ? (
            <WorkGenresField
              contextualContentCategorySlug={props.contextualContentCategorySlug}
              item={item}
            />
          ) : null}
          <View style={[styles.mark, !metadata && styles.waiting]}>
            {isSensitive && item.status === 'synced' ? (
              <SlideIn>
                <WorkSensitiveContentMarker
                  disableSensitiveContent={toggleSensitiveContent}
                  metadata={metadata}
                  work={item.work}
                />
              </SlideIn>
            ) : (
              <SensitiveContentToggle
                borderWidth={0}
                label={t('sensitiveContent')}
                onToggleSensitiveContent={() => void toggleSensitiveContent()}
                textSize={14}
              />
            )}
          </View>
        </SlideIn>
      ) : null}
    </>
  );
}

/** Opens and closes the rest of a card. */
function ShowMoreLine({ isOpen, onToggle }: { readonly isOpen: boolean; readonly onToggle: () => void }) {
  const { colors } = useTheme();
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;
  const labelOf = useSubjectLabels();
  const label = t(isOpen ? 'less' : 'more');
  return (
    <Pressable
      accessibilityLabel={labelOf(label)}
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Text color={colors.semiMuted} size={14} weight={500}>
        {label}
      </Text>
      <Chevron color={colors.semiMuted} size={12} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  mark: { minHeight: 38, justifyContent: 'center' },
  waiting: { opacity: 0.7, pointerEvents: 'none' },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
});
