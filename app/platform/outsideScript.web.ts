/**
 * Loads the script of an outside service. Where a blocker or a gap in the line keeps it away this fails, and
 * the next call asks for it anew.
 */
export const loadOutsideScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`${address} can't be had.`));
    };
    document.head.append(script);
  });
