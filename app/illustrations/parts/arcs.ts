/** The two arcs of the product's symbol, which is 39.49 wide and 40 high. */
export const upperArc =
  'M.76 14.5a19.75 20 0 0 1 38.7 6.62L32 17.5a12.5 12.6 0 0 0-24.59.45L.76 14.5Z';
export const lowerArc =
  'M38.73 25.5a19.75 20 0 0 1-38.7-6.62l7.46 3.62a12.5 12.6 0 0 0 24.59-.45l6.65 3.45Z';
