import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { useConfirmDialog } from '@/ui/dialogs/alertDialogs';

type NavigationAction = Parameters<NavigationProp<ParamListBase>['dispatch']>[0];

interface PromptOptions {
  /** What leaving means, where it is not that changes are lost. */
  readonly message?: string;
  /** The member leaves all the same. */
  readonly onDiscard?: () => void;
}

/** A flag for unsaved changes; while it is set, leaving the screen asks first. */
export function useUnsavedChangesPrompt(initial: boolean, options?: PromptOptions) {
  const navigation = use(NavigationContext);
  if (!navigation) throw new InvariantError('Missing navigation context');
  const [isDirty, setIsDirty] = useState(initial);
  // Whoever saves and leaves in one step leaves before the next drawing.
  const isDirtyRef = useRef(initial);
  const question = useRef<'none' | 'open' | 'confirmed'>('none');
  const confirm = useConfirmDialog();

  const discard = useEffectEvent(() => options?.onDiscard?.());

  const confirmLeaving = useEffectEvent(() =>
    isLeavingConfirmed(confirm, options?.message ?? t('unsavedChanges')),
  );

  useEffect(() => {
    const ask = async (action: NavigationAction) => {
      question.current = 'open';
      if (await confirmLeaving()) {
        question.current = 'confirmed';
        discard();
        navigation.dispatch(action);
      }
      question.current = 'none';
    };

    return navigation.addListener('beforeRemove', (event) => {
      if (!isDirtyRef.current || question.current === 'confirmed') return;
      // A second back press must not slip past the open question.
      event.preventDefault();
      if (question.current === 'none') void ask(event.data.action);
    });
  }, [confirm, navigation]);

  const changeIsDirty = (changed: boolean) => {
    isDirtyRef.current = changed;
    setIsDirty(changed);
  };
  return [isDirty, changeIsDirty] as const;
}

async function isLeavingConfirmed(
  confirm: ReturnType<typeof useConfirmDialog>,
  message: string,
): Promise<boolean> {
  try {
    return await confirm({
      title: t('leaveThisScreen'),
      message,
      confirmLabel: t('leave'),
      cancelLabel: t('keepEditing'),
    });
  } catch (error) {
    console.error('Confirm error', error);
    return false;
  }
}
