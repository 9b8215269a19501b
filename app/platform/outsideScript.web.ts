/**
 * Loads the script of an outside service. Where a blocker or a gap in the line keeps it away this fails, and
 * the next call asks for it anew. So does a call while an earlier one has no answer: browsers send nothing to an
 * address for which they still wait, hence the number.
 */
export const loadOutsideScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    const earlier = document.querySelectorAll(`script[src^="${address}"]`).length;
    script.src = earlier ? `${address}?${earlier}` : address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`${address} can't be had.`));
    };
    document.head.append(script);
  });
