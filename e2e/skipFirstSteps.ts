import type { App } from './app';

/** A new member who adds no photos and follows no genres yet: from the question about photos to that about loves. */
export async function skipFirstSteps(app: App) {
  await app.see('Upload Photos');
  await app.press('Later');
  await app.press('Continue as Limited Member');
  await app.see("Let's start building your network");
  await app.press('Continue');
  await app.see('Follow some genres');
  await app.press('Later');
  await app.see('Love 5 photos that inspire you');
}
