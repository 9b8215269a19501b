import { useEffect, useState } from 'react';

import { restartApp } from 'app/platform/lifecycle';

/**
 * For what a component starts with and keeps. It only changes under the hands of a developer, whose new
 * code would have no effect: the app starts over.
 */
export function useFixed(value: unknown): void {
  const [first] = useState({ value });
  useEffect(() => {
    if (value !== first.value) void restartApp();
  }, [value, first]);
}
