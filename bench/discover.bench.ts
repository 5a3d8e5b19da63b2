/*
 * Times how soon a search among 100,000 extra members answers when the eye color changes. The
 * number of results to wait for is counted from the service's own data, so an answer left over
 * from the color before isn't taken for the new one.
 */
import { openApp, startService } from '../e2e/app';
import { members } from '../service/profile/members';
import { median, note } from './figures';
import { timeOpening } from './timeOpening';

const COLORS = ['Brown', 'Hazel', 'Blue', 'Green'];

test('a search among 100,000 members answers each change of a filter', async () => {
  const service = await startService({ extras: 100_000 });
  const app = await openApp(service, '/find-people?specialtyName=Model');
  await app.see('10,000+ results');

  const times: number[] = [];
  for (const [index, color] of COLORS.entries()) {
    // The filter goes by its present value: Eye Color at first, then Brown on the way to Hazel.
    await app.press(COLORS[index - 1] ?? 'Eye Color');
    await app.see('Any eye color');
    const text = `${countModels(service, color.toLowerCase())} results`;
    times.push(await timeOpening(app, () => app.press(color), { selector: 'div', text }));
    await app.page.waitForTimeout(1000); // the works of those in sight load as well
  }
  // Of four times the median is the third: 120, 140, 180 and 200 give 180.
  note('first results after a filter change', median(times), 300, 'ms');
});

function countModels({ db }: Awaited<ReturnType<typeof startService>>, eyeColor: string): string {
  const isFound = ({ profile, detail }: (typeof all)[number]) =>
    profile.defaultSpecialtyName === 'Model' && detail.measurements?.eyeColor === eyeColor;
  const { all } = db.get(members);
  return all.filter(isFound).length.toLocaleString('en-US');
}
