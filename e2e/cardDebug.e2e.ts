import { expect } from 'vitest';

import { members } from '../service/profile/members';
import { works } from '../service/work/works';
import { openApp, startService } from './app';
import { drawPhoto } from './drawPhoto';

const LONG_WAY = { timeout: 90_000 };

test('dbg photos with their team and is asked to invite who is missing', LONG_WAY, async () => {
  const service = await startService();
  const stored = service.db.get(works);
  const firstId = stored.nextId;
  const getPosted = () => stored.all.filter(({ id, isPrivate }) => id >= firstId && !isPrivate);
  const app = await openApp(service, '/add-work');
  await app.press('Select photos');
  const photos = Array.from({ length: 2 }, (_, index) => drawPhoto(`photo ${index}`, 36 * index));
  await app.pick('Choose from Photo Library', drawPhoto('small', 0, { width: 300, height: 200 }), ...photos);
  await app.see('There is a problem with 1 photo');
  await app.press('Remove photo');
  await app.dontSee('There is a problem with 1 photo');
  await expect.poll(() => stored.nextId - firstId, { timeout: 40_000 }).toBe(2);

  await app.press('Post Photos');
  await app.press('Go back and add credits');
  expect(getPosted()).toHaveLength(0);
  await app.write('Enter a name', 'Ines Calder');
  await app.press('Add someone new');
  await app.press('Retoucher');
  await app.press('Save');
  await app.see('Ines Calder');

  await app.seeTitle('Invite your team');
  const a = app as any;
  await new Promise((r) => setTimeout(r, 2000));
  const show = () => {
    const n = a.find('Post Photos').look()[0];
    if (!n) return 'none';
    const { point, target } = a.phone.finger.aim(n);
    const chain = [];
    let t = target;
    while (t && chain.length < 14) {
      chain.push(t.name + ':' + (t.props.accessibilityLabel ?? '') + JSON.stringify(t.props.zIndex ?? ''));
      t = t.place.parent;
    }
    return JSON.stringify([point, a.phone.keyboard.top, chain]);
  };
  console.log(a.read());
  console.log(show());
  await a.phone.finger.scrollTo(a.find('Post Photos').look()[0]);
  console.log(show());
  await new Promise((r) => setTimeout(r, 1000));
  console.log(show());
});
