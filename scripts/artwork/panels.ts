import type { Canvas } from '@napi-rs/canvas';

import { getCover, getHeadshot, getPhoto } from './covers';
import { INK, Paper } from './paper';

function drawTick(paper: Paper, x: number, y: number, radius: number, color: string = INK.green) {
  paper.circle(x, y, radius, color);
  const unit = radius / 10;
  paper.line(
    [x - 4.4 * unit, y + 0.4 * unit, x - 1.2 * unit, y + 3.6 * unit, x + 4.6 * unit, y - 3.4 * unit],
    2.2 * unit,
    INK.white,
  );
}

/** Three steps to a publication, as small pieces of the app on a clear ground. */
export const panels = {
  getPublishedHowItWorksMagCovers() {
    const paper = new Paper(279, 259);
    const wide = 122;
    const high = wide * 1.3;
    const fan = [
      [80, 146, -0.2, 0],
      [199, 144, 0.21, 1],
      [139.5, 122, 0.02, 2],
    ] as const;
    for (const [x, y, angle, cover] of fan) {
      const box = [x - wide / 2, y - high / 2, wide, high] as const;
      paper.turned(x, y, angle, () => {
        paper.panel(box, 2, INK.night, { shadow: 7 });
        paper.picture(getCover(cover), box, 2);
      });
    }
    return paper.canvas;
  },

  getPublishedHowItWorksCalls() {
    const paper = new Paper(301, 190);
    const calls = [
      [8, 'Modern Tailoring', 'Print & Digital', 1],
      [37, 'Night Portraits', 'Digital · Free', 3],
      [8, 'The Colour Issue', 'Print · Free', 4],
    ] as const;
    calls.forEach(([x, title, terms, cover], index) => {
      const y = 7 + index * 60;
      paper.panel([x, y, 256, 53], 12, INK.panel, { shadow: 5, border: INK.line });
      paper.picture(getCover(cover), [x + 8, y + 6, 32, 41], 4);
      paper.text(title, x + 51, y + 24, 13, { weight: 600 });
      paper.text(terms, x + 51, y + 39, 10, { color: INK.muted });
      paper.panel([x + 188, y + 14, 57, 25], 12.5, paper.accent([x + 188, y + 14, 57, 25]));
      paper.text('Submit', x + 216.5, y + 30.3, 10.5, { weight: 600, align: 'center' });
    });
    return paper.canvas;
  },

  getPublishedHowItWorksUpload() {
    const paper = new Paper(209, 169);
    paper.panel([10, 8, 189, 178], 14, INK.panel, { shadow: 5, border: INK.line });
    const photos = [
      [20, 115],
      [77, 20],
      [134, 53],
    ] as const;
    for (const [x, photo] of photos) {
      paper.picture(getPhoto(photo, 110, 150), [x, 19, 55, 74], 6);
      drawTick(paper, x + 45, 83, 7);
    }
    const credits = [
      ['Ana Vidal', 'Photographer', 11, 'pale'],
      ['Noor Adeyemi', 'Model', 14, 'dark'],
    ] as const;
    credits.forEach(([name, trade, seed, tone], index) => {
      const y = 103 + index * 30;
      paper.picture(getHeadshot(seed, { tone, masculine: false }), [20, y, 22, 22], 11);
      paper.text(name, 49, y + 9.5, 9.5, { weight: 600 });
      paper.text(trade, 49, y + 20, 8, { color: INK.muted });
      drawTick(paper, 181, y + 11, 6, '#7a5cff');
    });
    return paper.canvas;
  },

  getPublishedHowItWorksFastDecision() {
    const paper = new Paper(273, 116);
    paper.panel([22, 28, 240, 76], 16, INK.raised, { shadow: 4 });
    paper.panel([8, 12, 250, 80], 16, INK.panel, { shadow: 6, border: INK.line });
    paper.picture(getCover(2), [20, 24, 43, 56], 5);
    paper.text('Accepted', 76, 46, 17, { weight: 700 });
    paper.text('Mirelle will publish your work', 76, 63, 9.5, { color: INK.muted });
    paper.text('2 days after you submitted', 76, 77, 9.5, { color: INK.muted });
    drawTick(paper, 232, 40, 13);
    return paper.canvas;
  },

  examplePhotos() {
    const paper = new Paper(212, 230);
    const photos = [
      [115, 0, 0, 104, 130],
      [20, 108, 0, 104, 96],
      [116, 0, 134, 104, 96],
      [42, 108, 100, 104, 130],
    ] as const;
    for (const [photo, x, y, width, height] of photos) {
      paper.picture(getPhoto(photo, width * 3, height * 3), [x, y, width, height], 0);
    }
    return paper.canvas;
  },
} satisfies Record<string, () => Canvas>;
