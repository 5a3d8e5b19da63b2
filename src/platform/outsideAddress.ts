/** What may leave the app; every other scheme could start something that its writer wants, not the member. */
const OUTSIDE_ADDRESS = /^\s*(https?|mailto|tel|sms):/i;

export function isOutsideAddress(url: string): boolean {
  return OUTSIDE_ADDRESS.test(url);
}
