/** Whether two lists hold the same, in whatever order. Neither names anything twice. */
export const hasSameMembers = <T>(some: readonly T[], others: readonly T[]): boolean =>
  some.length === others.length && some.every((one) => others.includes(one));
