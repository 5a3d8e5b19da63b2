import type { Canvas } from '@napi-rs/canvas';
import { toQR } from 'toqr';

import { INK, Paper } from './paper';
import { drawPhone } from './phone';

/** The place search asks to be named beside its results. Its logo is its own; the words are enough. */
function drawAttribution(color: string): Canvas {
  const paper = new Paper(104, 16);
  paper.text('Powered by', 56, 11.8, 8.6, { color, align: 'right' });
  paper.text('Google', 103, 11.8, 12, { weight: 600, color, align: 'right' });
  return paper.canvas;
}

function drawStoreBadge(lead: string, store: string): Canvas {
  const paper = new Paper(135, 40);
  paper.panel([0.5, 0.5, 134, 39], 7, '#000000', { border: '#a6a6a6' });
  paper.line([20, 11, 20, 24], 2.2, INK.white);
  paper.line([14.5, 19, 20, 24.5, 25.5, 19], 2.2, INK.white);
  paper.line([13, 29.5, 27, 29.5], 2.2, INK.white);
  paper.text(lead, 38, 14.5, 7.4);
  paper.text(store, 37.5, 30, 14, { weight: 600 });
  return paper.canvas;
}

const SHIELD =
  'M12.5 0.6C15.8 3 19.8 4.2 24 4.4V14.6C24 21.8 19.4 26.8 12.5 29.5C5.6 26.8 1 21.8 1 14.6V4.4C5.2 4.2 9.2 3 12.5 0.6Z';

export const marks = {
  poweredByGoogleDark: () => drawAttribution(INK.white),
  poweredByGoogleLight: () => drawAttribution('#5f6368'),
  appStoreBadgeGoogle: () => drawStoreBadge('Get it on', 'Google Play'),
  appStoreBadgeApple: () => drawStoreBadge('Download on the', 'App Store'),

  pShield() {
    const paper = new Paper(25, 30, 4);
    paper.shape(SHIELD, 0, 0, 1, paper.accent([0, 0, 25, 30]));
    paper.burst(5.5, 7.2, 14, INK.white);
    return paper.canvas;
  },

  appPhone() {
    const paper = new Paper(170, 336);
    drawPhone(paper, 10, 8);
    return paper.canvas;
  },

  /** Leads to the app's download. */
  appQrCode() {
    const modules = toQR('https://www.pelgra.com/app');
    const count = Math.sqrt(modules.length);
    const margin = 4;
    const size = count + margin * 2;
    const paper = new Paper(size, size, 12);
    paper.panel([0, 0, size, size], 2.5, INK.white);
    modules.forEach((dark, index) => {
      if (dark)
        paper.panel([margin + (index % count), margin + Math.floor(index / count), 1.02, 1.02], 0, INK.night);
    });
    return paper.canvas;
  },

  profileApprovedBackgroundGradient() {
    const paper = new Paper(390, 844, 1);
    const all = [0, 0, 390, 844] as const;
    paper.panel(all, 0, paper.accent(all, ['#0085ff', '#7a5cff', '#d14dff', '#2a1250']));
    return paper.canvas;
  },
} satisfies Record<string, () => Canvas>;
