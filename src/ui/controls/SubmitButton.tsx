import type { ComponentProps } from 'react';

import { t } from '@/core/texts/translations';

import { useFormSubmit } from './Form';
import { SimpleButton } from './SimpleButton';

/** Sends the Form around it. */
export function SubmitButton({ style = 'primary', children, ...props }: ComponentProps<typeof SimpleButton>) {
  const formSubmit = useFormSubmit({ disabled: props.disabled });
  return (
    <SimpleButton onPress={formSubmit} style={style} {...props}>
      {children ?? t('submit')}
    </SimpleButton>
  );
}
