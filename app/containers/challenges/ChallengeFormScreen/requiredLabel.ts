/** The label of a field that must be filled, with one asterisk: some translations bring their own. */
export const requiredLabel = (label: string): string => `${label.replace(/\s*\*$/, '')}*`;
