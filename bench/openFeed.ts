import { type App, openApp, startService } from '../e2e/app';

type Service = Awaited<ReturnType<typeof startService>>;

interface FeedOptions {
  readonly service?: Service;
  /** How many the feed shall hold. */
  readonly photos?: number;
  readonly prepare?: () => void;
}

const PAGE = 50;

/** Opens the app with everybody's photos and scrolls down until it has loaded enough of them, then up again. */
export async function openFeed({ service, photos = 5000, prepare }: FeedOptions = {}): Promise<App> {
  const app = await openApp(service ?? (await startService()), '/feed?category=all', { prepare });
  let loaded = 0;
  app.page.on('response', (response) => {
    if (response.url().includes('/works/feedV2')) loaded += PAGE;
  });

  await findPhotos(app).first().waitFor();
  while (loaded < photos) {
    await app.page.evaluate(() => {
      const feed = document.getElementById('feed')!;
      feed.scrollTop = feed.scrollHeight;
    });
  }
  await app.page.evaluate(() => {
    document.getElementById('feed')!.scrollTop = 0;
  });
  await app.page.waitForTimeout(4000); // nothing is left that waited for the first pictures
  return app;
}

export const findPhotos = (app: App) => app.page.getByRole('link', { name: /^Photo by/ });
