import { t } from '@/core/texts/translations';
import { Textarea } from '@/ui/controls/Textarea';

interface NoteInputProps {
  readonly maxHeight: number;
  readonly value: string;
  readonly onChange: (note: string) => void;
}

/** What a member may say to a step. */
export function NoteInput({ maxHeight, value, onChange }: NoteInputProps) {
  return (
    <Textarea
      maxHeight={maxHeight}
      onChange={onChange}
      placeholder={t('saySomethingOptional')}
      value={value}
    />
  );
}
