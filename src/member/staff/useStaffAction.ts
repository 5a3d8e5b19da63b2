import { tellFailure } from '@/ui/dialogs/tellFailure';
import { useAction } from '@/ui/dialogs/useAction';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';

/** Staff read what went wrong as it is. */
const describe = (error: unknown) => getFriendlyErrorInfo(error).message ?? '';

/** What a button of the staff does with the service. */
export const useStaffAction = () => useAction(describe);

export const tellStaffFailure = (error: unknown) => tellFailure(error, describe(error));
