/** What tells how an element of ours is displayed: its tag, a few of its classes, and its own style. */
function getLook(element: Element): string {
  const classes = element.getAttribute('class')?.match(/\b(css|r-display)-\S+/g);
  return [element.tagName, classes, /display:[^;]+/.exec(element.getAttribute('style') ?? '')].join();
}

/**
 * Queries by role ask each element whether it shows. For every one of them the test DOM goes through all rules of the page,
 * which took half of a view's test; here it does so once for each look. Gives what puts an end to it.
 */
export function answerDisplayQuickly(): () => void {
  const getComputedStyle = window.getComputedStyle.bind(window);
  const displays = new Map<string, string>();

  window.getComputedStyle = (element) => {
    const style = getComputedStyle(element);
    const getDisplay = () => {
      const look = getLook(element);
      const display = displays.get(look) ?? style.display;
      if (element.isConnected) displays.set(look, display);
      return display;
    };
    const getPropertyValue = (name: string) => {
      if (name === 'display') return getDisplay();
      return name === 'visibility' ? 'visible' : style.getPropertyValue(name); // nothing of ours hides that way
    };
    return Object.create(style, { getPropertyValue: { value: getPropertyValue } }) as CSSStyleDeclaration;
  };
  return () => {
    window.getComputedStyle = getComputedStyle;
  };
}
