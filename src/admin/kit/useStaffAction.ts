import { useAction } from '@/ui/dialogs/useAction';
import { getFriendlyErrorInfo } from '@/ui/theme/friendlyError';

/** What a button of the staff does with the service. They read what went wrong as it is. */
export const useStaffAction = () => useAction((error) => getFriendlyErrorInfo(error).message ?? '');
