export const modelCardTexts = {
  digitalIntro: 'Intro',
  digitalWalk: 'Walk',
  digitalHeadshot: 'Headshot',
  digitalFullBody: 'Full body',
  digitalHalfTurn: 'Half turn',
  digitalThreeQuarterTurn: 'Three-quarter turn',
  digitals: 'Digitals',
  modelCardTitle: 'Model Card',
  noDigitals: 'No digitals',
  noMeasurementsOrDigitals: 'No measurements or digitals',
} as const;
