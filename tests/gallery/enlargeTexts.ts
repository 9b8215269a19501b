const EVERY_MS = 200;
const TEXTS = '[dir], [dir] span, input, textarea';

/** Draws texts as a phone does whose owner has chosen a larger size; icons keep theirs. */
export function enlargeTexts(factor: number) {
  if (factor === 1) return;
  setInterval(() => {
    const texts = [...document.querySelectorAll<HTMLElement>(TEXTS)];
    const sizes = texts
      .filter((element) => !element.dataset.enlarged)
      .map((element) => ({ element, ...styleOf(element) }))
      .filter(({ family }) => family.includes('Inter'));
    // Measured first and changed then: a run inherits the size of its paragraph.
    for (const { element, fontSize, lineHeight } of sizes) {
      element.dataset.enlarged = 'true';
      element.style.fontSize = `${fontSize * factor}px`;
      if (lineHeight) element.style.lineHeight = `${lineHeight * factor}px`;
    }
  }, EVERY_MS);
}

function styleOf(element: HTMLElement) {
  const { fontFamily, fontSize, lineHeight } = getComputedStyle(element);
  return {
    family: fontFamily,
    fontSize: parseFloat(fontSize),
    lineHeight: parseFloat(lineHeight) || 0,
  };
}
