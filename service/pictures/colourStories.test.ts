import { STORIES } from './colourStories';
import { PALETTES } from './studio/palettes';

test('every palette of the studio has its words', () => expect(STORIES).toHaveLength(PALETTES.length));
