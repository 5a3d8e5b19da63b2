import type { Phone } from '../Phone';
import { SCREEN } from './screen';
import { type Box, getLineage, hasOwnView, type ViewNode } from './ViewNode';

/** Native views that follow a finger by themselves. React finds what is pressed in its own way. */
const FOLLOWS_FINGERS = /ScrollView$|^AndroidTextInput$|^RNCWebView$/;

/**
 * Android hands a finger down from view to view, each within its bounds, and of scroll views inside each other the outer
 * one takes it. Tells what a member would find dead; gesture handlers bring the finger to their views on another way.
 */
export function checkReach({ views, gestures, note }: Phone) {
  for (const node of views.all()) {
    if (!FOLLOWS_FINGERS.test(node.name) || gestures.isDriven(node.tag)) continue;
    const { x, y, width, height } = views.getPagePlace(node);
    const point = { x: x + width / 2, y: y + height / 2 };
    if (width * height === 0 || !isWithin(point, { x: 0, y: 0, ...SCREEN })) continue;

    const around = [...getLineage(node.place.parent)].filter(hasOwnView);
    const edge = around.find((outer) => !isWithin(point, views.getPagePlace(outer)));
    if (edge && !clips(edge)) note(`No finger reaches ${describe(node)}, outside of ${describe(edge)}`);

    const isScrolling = (one: ViewNode) => one.name === 'RCTScrollView' && views.canScroll(one);
    if (isScrolling(node) && !node.props.nestedScrollEnabled && around.some(isScrolling))
      note(`${describe(node)} scrolls what is around it, not itself: it lacks nestedScrollEnabled`);
  }
}

/** Text fields take the focus by themselves, and so does one below what hangs out of the views around it. */
export function checkFocus({ views, note }: Phone, target: ViewNode, { x, y }: Pick<Box, 'x' | 'y'>) {
  const field = views.getNodeAt(x, y, true);
  if (field?.name === 'AndroidTextInput' && field.place !== target.place)
    note(`A press on ${describe(target)} also begins to write in ${describe(field)}, below it`);
}

const isWithin = (point: Pick<Box, 'x' | 'y'>, { x, y, width, height }: Box) =>
  point.x >= x && point.x < x + width && point.y >= y && point.y < y + height;

/** What is out of such a view is out of sight. */
const clips = ({ name, props }: ViewNode) =>
  name.endsWith('ScrollView') || props.overflow === 'hidden' || props.display === 'none';

const describe = ({ name, props: { nativeID, accessibilityLabel } }: ViewNode) =>
  `<${name} ${nativeID ?? accessibilityLabel ?? ''}>`;
