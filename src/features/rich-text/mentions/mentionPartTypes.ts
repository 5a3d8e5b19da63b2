import type { ComponentType } from 'react';
import type { TextStyle } from 'react-native';

import { lightColors } from '@/ui/theme/palette';
import { fontWeightStyleObjects } from '@/ui/theme/Text';

import { MentionResultList, type MentionSuggestionsProps } from './MentionResultList';

export interface MentionPartType {
  readonly trigger: string;
  readonly renderSuggestions: ComponentType<MentionSuggestionsProps>;
  readonly isInsertSpaceAfterMention: boolean;
  readonly textStyle: TextStyle;
}

/** What a comment may hold beside plain text, for its input and for whoever shows it. */
export const mentionPartTypes: readonly MentionPartType[] = [
  {
    trigger: '@',
    renderSuggestions: MentionResultList,
    isInsertSpaceAfterMention: true,
    textStyle: { ...fontWeightStyleObjects[600], fontWeight: '600', color: lightColors.accent },
  },
];
