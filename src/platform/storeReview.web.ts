export const canRequestReview = (): boolean => false;

export async function requestReview(): Promise<void> {}
