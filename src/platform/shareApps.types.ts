/** Apps that take a link straight from ours. */
export type ShareApp = 'twitter' | 'whatsApp' | 'messenger';
