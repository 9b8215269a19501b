/** A place on a body: where it is and how thick the body is there (half its width). */
export type Joint = readonly [x: number, y: number, radius: number];

/**
 * The outline of an arm or a leg that runs through the joints. Its ends are round; with `cut` the
 * last one is straight, as the hem of a sleeve.
 */
export function limb(joints: readonly Joint[], cut = false): string {
  return joints
    .slice(1)
    .map((end, i) => segment(joints[i]!, end, cut && i === joints.length - 2))
    .join('');
}

function segment([x1, y1, r1]: Joint, [x2, y2, r2]: Joint, cut: boolean) {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const along = Math.atan2(y2 - y1, x2 - x1);
  const aside = cut ? Math.PI / 2 : Math.acos((r1 - r2) / length);
  const at = (x: number, y: number, radius: number, angle: number) =>
    `${short(x + radius * Math.cos(angle))} ${short(y + radius * Math.sin(angle))}`;
  const arc = (radius: number, isLarge: boolean) =>
    `A${short(radius)} ${short(radius)} 0 ${isLarge ? 1 : 0} 1 `;
  return (
    `M${at(x1, y1, r1, along + aside)}${arc(r1, r1 > r2 && !cut)}${at(x1, y1, r1, along - aside)}` +
    `L${at(x2, y2, r2, along - aside)}${cut ? 'L' : arc(r2, r2 > r1)}${at(x2, y2, r2, along + aside)}Z`
  );
}

/** Cuts the digits that nobody can see. */
export function short(value: number): number {
  return Math.round(value * 100) / 100;
}
