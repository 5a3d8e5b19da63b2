import { type App, openApp, startService } from '../e2e/app';

/** Average height that a photo adds to a feed of three columns. */
const PHOTO_HEIGHT = 57;

/** Opens the app with everybody's photos, and as many of them as asked for. */
export async function openFeed({
  photos = 0,
  prepare,
}: { photos?: number; prepare?: () => void } = {}): Promise<App> {
  const app = await openApp(await startService(), '/feed?category=all', { prepare });
  await findPhotos(app).first().waitFor();
  await app.page.evaluate(async (height) => {
    const feed = document.getElementById('feed')!;
    while (feed.scrollHeight < height) {
      feed.scrollTop = feed.scrollHeight;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    feed.scrollTop = 0;
  }, photos * PHOTO_HEIGHT);
  await app.page.waitForTimeout(4000); // all that waits for the first pictures is done
  return app;
}

export const findPhotos = (app: App) => app.page.getByRole('link', { name: /^Photo by/ });
