function stopClick(event: MouseEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/** A mouse button that goes up over the view where it went down counts as a click, however far it was dragged. */
export function ignoreDragClick() {
  window.addEventListener('click', stopClick, { capture: true });
  setTimeout(() => window.removeEventListener('click', stopClick, { capture: true }));
}
