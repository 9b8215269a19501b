import { sidewaysScroller } from './scrolling.web';

const LEAST_WAY = 8;
/** Of a page: so far it is turned, not let go. */
const TURNED = 0.2;
const TURNING_MS = 600;

/** A mouse has no finger: what scrolls sideways follows it while its button is down. */
export function followMouse(): void {
  addEventListener('mousedown', ({ button, clientX: from, target }) => {
    const touched = target as Element;
    const strip = sidewaysScroller(touched);
    if (button !== 0 || !strip || touched.matches('input, textarea')) return;
    const start = strip.scrollLeft;
    const hasPages = getComputedStyle(strip).scrollSnapType.startsWith('x');
    let isDragged = false;

    const move = ({ clientX }: MouseEvent) => {
      isDragged ||= Math.abs(clientX - from) > LEAST_WAY;
      if (!isDragged) return;
      getSelection()?.removeAllRanges();
      strip.style.scrollSnapType = 'none'; // else it falls back with every step
      strip.scrollLeft = start + from - clientX;
    };
    const end = () => {
      removeEventListener('mousemove', move);
      if (!isDragged) return;
      if (hasPages) turn(strip, start);
      // What lies below the mouse was not meant.
      addEventListener('click', stop, true);
      setTimeout(() => removeEventListener('click', stop, true));
    };
    addEventListener('mousemove', move);
    addEventListener('mouseup', end, { once: true });
  });
}

function turn(strip: HTMLElement, start: number): void {
  const page = strip.clientWidth;
  const way = (strip.scrollLeft - start) / page;
  const pages = Math.abs(way) > TURNED ? Math.sign(way) * Math.ceil(Math.abs(way) - TURNED) : 0;
  // Its `scrollTo` is React Native's own.
  strip.scroll({ left: start + pages * page, behavior: 'smooth' });
  setTimeout(() => (strip.style.scrollSnapType = ''), TURNING_MS);
}

const stop = (event: Event) => event.stopPropagation();
