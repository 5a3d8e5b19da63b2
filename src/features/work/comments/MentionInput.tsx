import { type RefObject, useLayoutEffect, useState } from 'react';
import type { TextInput } from 'react-native';

import { parseMentions } from '@/features/rich-text/mentions/mentionMarkup';
import type { MentionPartType } from '@/features/rich-text/mentions/mentionPartTypes';
import { moveCaret, StyledTextInput } from '@/platform/StyledTextInput';
import type { StyledTextInputProps, TextSelection } from '@/platform/StyledTextInput.types';

import { createMention, editShownText, findMentionQuery, replaceShownText } from './mentionEditing';

type InputProps = Omit<StyledTextInputProps, 'ref' | 'parts' | 'onChange' | 'onChangeText' | 'onSelect'>;

interface MentionInputProps extends InputProps {
  readonly inputRef: RefObject<TextInput | null>;
  /** Mentions stand in it as `@[name](slug)`, and show as "@name". */
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly partTypes: readonly MentionPartType[];
  /** Set by an owner that adds to the text and then gives the input the focus: writing goes on at the end. */
  readonly refocusingRef?: RefObject<boolean>;
}

/** A text field in which members can be named. */
export function MentionInput(props: MentionInputProps) {
  const { inputRef, value, onChange, partTypes, refocusingRef, ...inputProps } = props;
  const [selection, setSelection] = useState<TextSelection | null>(null);
  const parts = parseMentions(value, partTypes);
  const shownLength = parts.reduce((length, { text }) => length + text.length, 0);

  useLayoutEffect(() => {
    if (!refocusingRef?.current || !inputRef.current) return;
    refocusingRef.current = false;
    moveCaret(inputRef.current, shownLength);
    setSelection({ start: shownLength, end: shownLength });
  }, [refocusingRef, inputRef, shownLength]);

  const isCaret = selection !== null && selection.start === selection.end;
  const query = isCaret ? findMentionQuery(parts, selection.start) : null;

  return (
    <>
      <StyledTextInput
        {...inputProps}
        onChangeText={(shown) => onChange(editShownText(parts, shown))}
        onSelect={setSelection}
        parts={parts.map(({ text, partType }) => ({ text, style: partType?.textStyle }))}
        ref={inputRef}
      />
      {partTypes.map(({ trigger, renderSuggestions: Suggestions, isInsertSpaceAfterMention }) => (
        <Suggestions
          key={trigger}
          keyword={query?.keyword}
          onSuggestionPress={({ id, name }) => {
            if (!query) return;
            const mention = createMention({ name, slug: id }) + (isInsertSpaceAfterMention ? ' ' : '');
            onChange(replaceShownText(parts, query.start, query.end, mention));
            inputRef.current?.focus();
          }}
        />
      ))}
    </>
  );
}
