import type { Canvas } from '@napi-rs/canvas';

import { createMaterial } from '../../service/pictures/studio/materials';
import { createStage } from '../../service/pictures/studio/sets';
import { aim, dye, paint } from './casting';
import { getHeadshot, getPhoto } from './covers';
import { addCamera } from './gear';
import { INK, Paper } from './paper';
import { drawPhone } from './phone';
import { photograph } from './photograph';

const DRAMATIC = ['#5b2bd8', '#0085ff'];

/** Plinths that grow like the columns of a chart, with a camera on the highest. */
const chart = () =>
  photograph({
    width: 1008,
    height: 529,
    seed: 'chart',
    compose(mesh, r) {
      const stage = createStage('seamless', r, paint('#e8573a', '#ffd0a0'), 1);
      ['#f0e4d2', '#f2b93a', '#2f6d8a', '#1d2150'].forEach((color, index) =>
        mesh.box(
          [0.02 + index * 0.2, 0, 0],
          [0.17, 0.14 + index * 0.115, 0.17],
          createMaterial(dye(color)),
          0.35,
        ),
      );
      addCamera(mesh, [0.62, 0.535, 0.02], -0.5);
      return aim(mesh, stage, [0.05, 0.36, 0], [-0.25, 0.62, 3], 0.74, 1);
    },
  });

interface SocialPage {
  readonly network: string;
  readonly field: string;
  readonly color: readonly string[];
  readonly photo: number;
}

/** A profile's page on another service, with the place where the website's address goes. */
function drawSocialPage({ network, field, color, photo }: SocialPage): Canvas {
  const paper = new Paper(300, 150);
  const all = [0, 0, 300, 150] as const;
  paper.panel(all, 10, paper.accent(all, color));
  paper.panel([18, 16, 264, 150], 10, '#ffffff', { shadow: 5 });
  paper.picture(getPhoto(photo, 792, 120), [18, 16, 264, 38], 0);
  paper.circle(52, 56, 19.5, '#ffffff');
  paper.picture(getHeadshot(11, { tone: 'pale', masculine: false }), [35, 39, 34, 34], 17);
  paper.text('Ana Vidal', 78, 69, 10.5, { weight: 700, color: '#15161c' });
  paper.panel([214, 60, 58, 16], 8, '#ecedf2');
  paper.text('Edit profile', 243, 71, 7, { weight: 600, color: '#15161c', align: 'center' });

  paper.text(field, 35, 93, 8, { weight: 600, color: '#6a6f7e' });
  const box = [35, 99, 230, 28] as const;
  paper.panel(box, 7, '#f4f6ff', { border: '#0085ff' });
  paper.text('anavidal.pelgra.com', 46, 117, 11.5, { weight: 600, color: '#0a5fd0' });
  paper.line([170, 106, 170, 120], 1.2, '#0a5fd0');
  paper.text(network, 274, 10.5, 7.5, { weight: 700, align: 'right' });
  return paper.canvas;
}

export const banners = {
  appDownloadMeta() {
    const paper = new Paper(420, 227, 2.4);
    const all = [0, 0, 420, 227] as const;
    paper.panel(all, 0, paper.accent(all, DRAMATIC));
    paper.shape(
      'M0 0H420V227H0Z',
      0,
      0,
      1,
      paper.accent([200, -60, 260, 300], ['rgba(209, 77, 255, 0)', 'rgba(209, 77, 255, 0.75)']),
    );
    paper.turned(310, 150, 0.14, () => drawPhone(paper, 238, 24));
    paper.burst(30, 34, 40, INK.white);
    paper.text('Get the', 30, 116, 29, { weight: 700 });
    paper.text('Pelgra app', 30, 150, 29, { weight: 700 });
    paper.text('Your team, wherever you shoot', 30, 178, 11.5, { color: 'rgba(255, 255, 255, 0.85)' });
    return paper.canvas;
  },

  industrySurvey2023() {
    const paper = new Paper(420, 220.5, 2.4);
    paper.picture(chart(), [0, 0, 420, 220.5], 0);
    paper.burst(28, 28, 26, INK.white);
    paper.text('Photography', 28, 96, 25, { weight: 700 });
    paper.text('Industry Survey', 28, 125, 25, { weight: 700 });
    paper.text('2023', 28, 164, 32, { weight: 400, spacing: 3 });
    return paper.canvas;
  },

  shareInstagramLaunch: () =>
    drawSocialPage({
      network: 'Instagram',
      field: 'Website',
      color: ['#f2743a', '#b032b8'],
      photo: 106,
    }),
  shareTikTokLaunch: () =>
    drawSocialPage({
      network: 'TikTok',
      field: 'Website',
      color: ['#15161c', '#1fb8b0'],
      photo: 105,
    }),
  shareTwitterLaunch: () =>
    drawSocialPage({
      network: 'Twitter',
      field: 'Website',
      color: ['#1d8fe8', '#1d4fb8'],
      photo: 114,
    }),
  shareYouTubeLaunch: () =>
    drawSocialPage({
      network: 'YouTube',
      field: 'Links · URL',
      color: ['#e8402c', '#8c1420'],
      photo: 3,
    }),
} satisfies Record<string, () => Canvas>;
