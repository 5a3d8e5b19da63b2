import { type ComponentProps, use } from 'react';

import { t } from '@/core/texts/translations';

import { useFormSubmit } from './Form';
import { OpenPartsContext, useOpenPartsState } from './openParts';
import { SimpleButton } from './SimpleButton';

/** Sends the Form around it. */
export function SubmitButton({ style = 'primary', children, ...props }: ComponentProps<typeof SimpleButton>) {
  const formSubmit = useFormSubmit({ disabled: props.disabled });
  const { isWaiting } = useOpenPartsState(use(OpenPartsContext));
  return (
    <SimpleButton onPress={formSubmit} style={style} {...props} loading={props.loading || isWaiting}>
      {children ?? t('submit')}
    </SimpleButton>
  );
}
