import { useState } from 'react';

/**
 * How long the content of a field may become: up to its limit, and never shorter than it was. What came
 * longer, from elsewhere or from a time with another limit, can be edited as long as it doesn't grow.
 */
export function useLimit(length: number, limit: number): number {
  const [longest, setLongest] = useState(length);
  if (length > Math.max(longest, limit)) setLongest(length);
  return Math.max(longest, limit);
}
