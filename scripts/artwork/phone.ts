import { getHeadshot, getPhoto } from './covers';
import { INK, Paper } from './paper';

const TILES = [
  [115, 0, 96],
  [20, 1, 70],
  [12, 1, 96],
  [30, 0, 70],
  [42, 0, 84],
  [53, 1, 84],
] as const;

/** A phone, 150 wide and 310 high, with the feed on its screen. */
export function drawPhone(paper: Paper, x: number, y: number) {
  paper.panel([x, y, 150, 310], 24, '#05050a', { shadow: 9, border: '#50546a' });
  const screen = new Paper(138, 298, 3);
  screen.panel([0, 0, 138, 298], 18, INK.night);
  screen.burst(10, 18, 17);
  screen.text('Popular', 34, 31, 12, { weight: 700 });
  screen.picture(getHeadshot(14, { tone: 'dark', masculine: false }), [110, 17, 18, 18], 9);

  const next = [44, 44];
  for (const [photo, column, height] of TILES) {
    screen.picture(getPhoto(photo, 200, height * 3), [column * 67 + 5, next[column]!, 62, height], 4);
    next[column]! += height + 5;
  }
  screen.panel([0, 268, 138, 34], 0, INK.panel);
  for (let tab = 0; tab < 5; tab++) {
    const color = tab ? '#6d7283' : INK.white;
    screen.circle(17 + tab * 26, 283, 4.4, color);
  }
  paper.picture(screen.canvas, [x + 6, y + 6, 138, 298], 18);
  paper.panel([x + 55, y + 11, 40, 9], 4.5, '#05050a');
}
