import { scoreDomain } from './scoreDomain';

const ENDINGS = ['com', 'photo', 'gallery', 'online', 'fashion', 'style', 'art'];

test.each([
  { trade: 'Photographer', scores: [10, 10, 5, 5, 0, 0, 0] },
  { trade: 'Model', scores: [10, 0, 0, 5, 10, 0, 0] },
  { trade: 'Fashion Designer', scores: [10, 0, 0, 5, 10, 10, 0] },
  { trade: 'Makeup Artist', scores: [10, 0, 0, 5, 0, 0, 10] },
  { trade: 'Hair Stylist', scores: [10, 0, 0, 5, 0, 10, 10] },
  { trade: undefined, scores: [10, 0, 0, 5, 0, 0, 0] },
])('a $trade is offered the endings by $scores', ({ trade, scores }) => {
  const profile = { defaultSpecialtyName: trade };
  expect(ENDINGS.map((ending) => scoreDomain(`ana.${ending}`, profile))).toEqual(scores);
  expect(scoreDomain('ana-prado.com', profile)).toBe(-90);
});
