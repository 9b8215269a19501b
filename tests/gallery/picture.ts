/** A sun before a sky of this colour. */
export const picture = (sky = 'steelblue') =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="90" height="60"><rect width="90" height="60" fill="${sky}"/><circle cx="45" cy="30" r="25" fill="gold"/></svg>`;
