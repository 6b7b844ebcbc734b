let region: HTMLElement | undefined;

export function announce(text: string): void {
  region ??= addRegion();
  region.textContent = '';
  // A region tells of what changes in it: a text said twice, or one that it came with, would be passed over.
  const said = region;
  setTimeout(() => {
    said.textContent = text;
  }, 100);
}

function addRegion(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  return document.body.appendChild(element);
}
