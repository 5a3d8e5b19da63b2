import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';

import { useApiClient } from '@/core/AppContext';

import { createWorkSet, type WorkSetOptions } from './createWorkSet';
import { EditableWorkSetContext } from './EditableWorkSetContext';

interface EditableWorkSetProviderProps extends WorkSetOptions {
  readonly children: ReactNode;
}

/**
 * Holds one work set for the views inside, as long as it is shown. It begins with the profile, the collaborators and the
 * works that it gets first: give another profile another `key`.
 */
export function EditableWorkSetProvider({ children, ...options }: EditableWorkSetProviderProps) {
  const apiClient = useApiClient();
  const [workSet] = useState(() => createWorkSet(apiClient, options));
  const { failure, ...view } = useSyncExternalStore(workSet.subscribe, workSet.getView, workSet.getView);

  useEffect(() => workSet.setOptions(options));
  useEffect(() => workSet.open(), [workSet]);
  if (failure) throw failure;

  const { purpose, editorSession, removeWorkFromCollection } = options;
  const value = {
    ...view,
    ...workSet.operations,
    purpose,
    editorSession,
    canRemoveWorkItems: removeWorkFromCollection !== undefined,
  };
  return <EditableWorkSetContext value={value}>{children}</EditableWorkSetContext>;
}
