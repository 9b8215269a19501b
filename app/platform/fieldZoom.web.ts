/**
 * iPhones zoom in on a text field that gets the focus, and stay there, unless the scale of the page is limited at
 * that moment. At all other times everybody may enlarge the page.
 */
export function preventFieldZoom(): void {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (!viewport || !CSS.supports('-webkit-touch-callout', 'none')) return;
  const { content } = viewport;
  const isEnlarged = () => (window.visualViewport?.scale ?? 1) > 1.01;
  addEventListener('focusin', () => {
    if (!isEnlarged()) viewport.content = `${content}, maximum-scale=1`;
  });
  addEventListener('focusout', () => (viewport.content = content));
}
