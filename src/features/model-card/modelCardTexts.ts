export const modelCardTexts = {
  digitalIntro: 'Intro',
  digitalWalk: 'Walk',
  digitalHeadshot: 'Headshot',
  digitalFullBody: 'Full body',
  digitalHalfTurn: 'Half turn',
  digitalThreeQuarterTurn: 'Three-quarter turn',
  digitals: 'Digitals',
} as const;
