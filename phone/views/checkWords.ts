import type { Phone } from '../Phone';
import { getLineage, getText } from './ViewNode';

/**
 * Where only its words make a row wide, a phone leaves none of that width to those with `flex: 1`; a browser does. They
 * need `flexGrow` and `flexShrink`.
 */
export function checkWords({ views, note }: Phone) {
  for (const node of views.all()) {
    if (node.name !== 'RCTText' || node.place.box?.width !== 0) continue;
    const words = getText(node).trim();
    const isShown = [...getLineage(node)].every(({ props }) => props.display !== 'none');
    if (words && isShown) note(`Nobody can read "${words}": it has no width`);
  }
}
