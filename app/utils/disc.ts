import { Layout } from './layout';

/** The form of a round box with something in its middle; its width is that on a phone. */
export const disc = (width: number) =>
  ({
    width: Layout.scalableHeight(width),
    height: Layout.scalableHeight(width),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Layout.scalableHeight(width / 2),
  }) as const;
