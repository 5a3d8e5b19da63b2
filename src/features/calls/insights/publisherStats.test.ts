import {
  formatPercent,
  formatTilePercent,
  getAcceptanceLabel,
  getClampedPercentile,
  getStandingText,
} from './publisherStats';

test.each([
  { percent: 19.9, label: 'highlySelective' },
  { percent: 20, label: 'selective' },
  { percent: 40, label: 'moderatelySelective' },
  { percent: 60, label: 'notSelective' },
])('$percent percent is $label', ({ percent, label }) => {
  expect(getAcceptanceLabel(percent)).toBe(label);
});

test.each([
  { percent: -1, tile: 'N/A', text: 'N/A' },
  { percent: 0, tile: 'N/A', text: 'N/A' },
  { percent: 0.4, tile: 'N/A', text: '0%' },
  { percent: 1, tile: 'N/A', text: '1%' },
  { percent: 12.5, tile: '13%', text: '13%' },
])('a rate of $percent shows as $tile on its tile and as $text in the sheet', ({ percent, tile, text }) => {
  expect(formatTilePercent(percent)).toBe(tile);
  expect(formatPercent(percent)).toBe(text);
});

test.each([
  { rank: 0.05, percentile: 10, standing: 'bottom 10%' },
  { rank: 0.29, percentile: 20, standing: 'bottom 20%' },
  { rank: 0.55, percentile: 50, standing: 'bottom 50%' },
  { rank: 0.6, percentile: 60, standing: 'top 40%' },
  { rank: 0.7, percentile: 70, standing: 'top 30%' },
  { rank: 1, percentile: 90, standing: 'top 10%' },
])('rank $rank is the $standing', ({ rank, percentile, standing }) => {
  expect(getClampedPercentile(rank)).toBe(percentile);
  expect(getStandingText(rank)).toBe(standing);
});
