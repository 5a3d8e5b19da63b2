import { createListeners } from '@/core/createListeners';

const arrivals = createListeners();

/** Tells when a message of the member has arrived, which may be after they left its conversation. */
export const subscribeToSentMessages = arrivals.subscribe;
export const reportSentMessage = arrivals.tell;
