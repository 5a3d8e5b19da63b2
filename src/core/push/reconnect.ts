import { createListeners } from '@/core/createListeners';

const opening = createListeners<[isAgain: boolean]>();

/** Tells when the channel of news opens, or is open again after it broke: what happened before nobody told. */
export const subscribeToOpening = opening.subscribe;
export const reportOpening = opening.tell;
