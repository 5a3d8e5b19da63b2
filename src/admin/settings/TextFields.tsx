import { t } from '@/core/texts/translations';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';

export function BoostField() {
  return (
    <Field label={t('boost')}>
      <Input inputMode="decimal" name="boost" placeholder={t('boost')} />
    </Field>
  );
}

export function AdminTagsField() {
  return (
    <Field label={t('adminTags')}>
      <Input autoCapitalize="none" name="adminTags" placeholder="foo, bar, baz" />
    </Field>
  );
}
