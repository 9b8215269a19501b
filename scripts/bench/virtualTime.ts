interface Timer {
  at: number;
  run: () => void;
}

/**
 * Milliseconds that would pass from the start of something until the condition holds, if this machine
 * took no time at all: each timer runs as soon as nothing else is left to do.
 */
export async function virtualTime(begin: () => void, isOver: () => boolean): Promise<number> {
  const { setTimeout, clearTimeout } = globalThis;
  const timers = new Set<Timer>();
  let now = 0;
  const startTimer = (callback: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) => {
    const timer = { at: now + ms, run: () => callback(...args) };
    timers.add(timer);
    return timer;
  };
  const stopTimer = (timer: Timer) => void timers.delete(timer);
  Object.assign(globalThis, { setTimeout: startTimer, clearTimeout: stopTimer });
  try {
    begin();
    while (!isOver()) {
      for (let turn = 0; turn < 3; turn++) await new Promise((resolve) => setImmediate(resolve));
      const [next, ...others] = timers;
      if (!next) throw new Error('Nothing is left to wait for');
      const first = others.reduce((one, other) => (other.at < one.at ? other : one), next);
      timers.delete(first);
      now = first.at;
      first.run();
    }
    return now;
  } finally {
    Object.assign(globalThis, { setTimeout, clearTimeout });
  }
}
