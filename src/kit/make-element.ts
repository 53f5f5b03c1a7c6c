/** An element for what code outside React puts on the page. */
export function makeElement(
  tag: string,
  className: string,
  ...content: (Node | string)[]
): HTMLElement {
  const element = document.createElement(tag);
  element.className = className;
  element.append(...content);
  return element;
}
