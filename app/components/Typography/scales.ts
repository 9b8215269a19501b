export const SCALES = Object.freeze({
  DEFAULT: 'default',
  H1: 'h1',
  H2: 'h2',
  H3: 'h3',
  H4: 'h4',
  H5: 'h5',
  H6: 'h6',
  BODY1: 'body1',
  BODY2: 'body2',
  BODY3: 'body3',
  SUBTITLE1: 'subtitle1',
  SUBTITLE2: 'subtitle2',
  LABEL: 'label',
  OVERLINE: 'overline',
  BUTTON: 'button',
  CAPTION: 'caption',
} as const);

export type Scale = (typeof SCALES)[keyof typeof SCALES];
