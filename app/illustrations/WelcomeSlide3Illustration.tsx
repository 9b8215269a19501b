/*
 * Places a presenter with a board over faint outlines and coloured dots on a canvas that receives
 * the caller's props as `given`. The outlines are thin filled shapes and not strokes. All but the
 * last dot precede the presenter, so it covers whatever it overlaps.
 */
import { Path, type SvgProps } from 'react-native-svg';

import { BoardPresenter } from './parts/BoardPresenter';
import { Canvas } from './parts/Canvas';

/** A worker who approves a sheet of ideas: the picture of the welcome screen's third slide. */
export function WelcomeSlide3Illustration(props: SvgProps) {
  // Each line is a sliver with round ends, made of two long sides about 0.55 apart and two arcs of
  // radius .28. There is no stroke width to set, so another thickness means new points. In the
  // path that holds four lines, each later "m" counts from the start of the line before it: 103.64
  // + 12.09 = 115.73. Moving its first point therefore moves the whole outline. The round dots are
  // two half circles each, so 97.7 with radius 1.3 has its centre at x 99.
  return (
    <Canvas width={155} height={131} given={props}>
      {/* Floor lines and card outlines behind the scene */}
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M.35 61.77a.28 .28 0 0 1-.1-.54l11.2-2.2a.28 .28 0 0 1 .1 .54z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M11.23 59.36a.28 .28 0 0 1 .54-.12l2.5 11.3a.28 .28 0 0 1-.54 .12z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M13.95 70.33a.28 .28 0 0 1 .1 .54l-11.7 2.3a.28 .28 0 0 1-.1-.54z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M2.57 72.85a.28 .28 0 0 1-.54 .1l-2-11.4a.28 .28 0 0 1 .54-.1z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M103.64 71.87a.28 .28 0 0 1-.08-.54l12.4-1.9a.28 .28 0 0 1 .08 .54z m12.09-2.13a.28 .28 0 0 1 .54-.08l1.9 13.8a.28 .28 0 0 1-.54 .08z m2.13 13.49a.28 .28 0 0 1 .08 .54l-12.5 1.8a.28 .28 0 0 1-.08-.54z m-12.19 2.03a.28 .28 0 0 1-.54 .08l-1.8-13.7a.28 .28 0 0 1 .54-.08z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M23.33 52.04a.28 .28 0 0 1-.26-.48l12.1-6.5a.28 .28 0 0 1 .26 .48z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M.09 105.95a.28 .28 0 0 1 .22-.5l26 11.5a.28 .28 0 0 1-.22 .5z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M26.14 116.93a.28 .28 0 0 1 .12 .54l-26 6.2a.28 .28 0 0 1-.12-.54z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M143.21 84.14a.28 .28 0 0 1 .18 .52l-38.6 12.6a.28 .28 0 0 1-.18-.52z"
      />
      <Path
        fill="#EDEDEE"
        fillOpacity={0.15}
        d="M104.57 97.24a.28 .28 0 0 1 .26-.48l35.8 19.8a.28 .28 0 0 1-.26 .48z"
      />
      <Path
        fill="#57BF98"
        d="M130.3 101c.04-.92 .99-1.84 1.9-2 .94-.17 2.11 .38 2.6 1.2 .48 .8 .36 2.05-.2 2.8-.55 .75-1.76 1.39-2.6 1-1.04-.48-1.75-1.85-1.7-3z"
      />
      <Path fill="#04314C" d="M97.7 68a1.3 1.3 0 1 1 2.6 0 1.3 1.3 0 1 1-2.6 0z" />
      <Path fill="#105380" d="M79.4 36.5a1.1 1.1 0 1 1 2.2 0 1.1 1.1 0 1 1-2.2 0z" />
      <Path fill="#034C7A" d="M7.8 69.5a1.2 1.2 0 1 1 2.4 0 1.2 1.2 0 1 1-2.4 0z" />

      <BoardPresenter paper="white" />
      {/* A dot */}
      <Path fill="#E53550" d="M18.9 20a1.4 1.4 0 1 1 2.8 0 1.4 1.4 0 1 1-2.8 0z" />
    </Canvas>
  );
}
