/*
 * Draws two workers before a wall board and clips the whole scene to a rectangle on the card's
 * ground. The clip's id comes from a hook and ties the definition to the group that uses it. Wall,
 * board and workers are painted from back to front in one coordinate system, and the workers and
 * their details take their colours from one palette. The wall runs past the clip on purpose of its
 * numbers, which gives it straight cut ends.
 */
import { ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useDrawingId } from './parts/Canvas';
import { CardGround } from './parts/CardGround';
import { dot, line } from './parts/shapes';
import {
  WorkerArm,
  workerColors,
  WorkerHead,
  WorkerLeg,
  WorkerTorso,
  type WorkerColors,
} from './parts/Worker';

/** Two workers at a wall board. */
export function RoutinesCardIllustration(props: SvgProps) {
  // The hook must run on every render, before any return. The clip spans x 15.4277 to about
  // 116.39, so the wall's bands, drawn from 15 to 117, are trimmed at both ends.
  const scene = useDrawingId('scene');
  return (
    <Svg width={344} height={140} viewBox="0 0 344 140" fill="none" {...props}>
      <CardGround large="#B2DFDB" small="#E8F2FD" />
      <Defs>
        <ClipPath id={scene}>
          <Rect x={15.4277} y={12} width={100.961} height={103.031} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${scene})`}>
        <Wall />
        <Board />
        <Pointer />
        <Walker />
        <Path fill="#4DB6AC" d={dot(30, 22, 1.5)} />
        <Path fill="#F44336" d={dot(104, 19, 1.8)} />
        <Path fill="#9575CD" d={dot(112, 44, 1.3)} />
      </G>
    </Svg>
  );
}

/**
 * The entries after the spread replace the shared ones. Each worker part below is handed this
 * palette explicitly, and a part added without it would not pick these colours up.
 */
const colors: WorkerColors = {
  ...workerColors,
  skin: '#FF6430',
  skinShade: '#F04316',
  hat: '#F32A00',
  hatShade: '#DC1E00',
  brim: '#DC1E00',
  vest: '#F32A00',
  trousers: '#234768',
  boots: '#1F3749',
  hair: '#1F3749',
  veil: 1,
};

/**
 * Stripe i starts at 19 + 10 * i on the band's lower edge and leans right by 4. The first covers
 * 19 to 27.5, and the last reaches 117.5, past the band's end, where the clip cuts it off. The
 * frames above rely on the evenodd rule for their holes.
 */
function Wall() {
  const stripes = Array.from({ length: 10 }, (_, i) => `M${19 + i * 10} 96l4-9h4.5l-4 9Z`).join('');
  return (
    <>
      <Path
        fill="#ECECEC"
        fillRule="evenodd"
        d="M17 44h10v5H17Zm.6.6v3.8h8.8v-3.8ZM22 50h10v5H22Zm.6.6v3.8h8.8v-3.8ZM98 70h10v5H98Zm.6.6v3.8h8.8v-3.8ZM104 76h10v5h-10Zm.6.6v3.8h8.8v-3.8Z"
      />
      <Path fill="#F6F7FA" d="M15 82h102v1.2H15Zm0 2.4h102v1.2H15Z" />
      <Path fill="#F9D953" d="M15 87h102v9H15Z" />
      <Path fill="#2B2611" d={stripes} />
    </>
  );
}

/**
 * The frame spans 38.5 to 97.5 by 19 to 63 and the sheet 41 to 95 by 21.5 to 60.5, which leaves a
 * rim of 2.5 on all sides. Three of the chart's four points carry a dot, with the same coordinates
 * as in the line, so change them in both places.
 */
function Board() {
  return (
    <>
      <Path
        fill="#1F3749"
        d="M40 19h56a1.5 1.5 0 0 1 1.5 1.5v41A1.5 1.5 0 0 1 96 63H40a1.5 1.5 0 0 1-1.5-1.5v-41A1.5 1.5 0 0 1 40 19Z"
      />
      <Path fill="#ECECEC" d="M41 21.5h54v39H41Z" />
      <Path
        fill="#C2C3C4"
        d={
          line(1.2, [45, 25.5], [62, 25.5]) +
          line(0.8, [45, 28.5], [56, 28.5]) +
          line(0.7, [50, 34], [57, 36], [64, 42.5], [74, 45]) +
          dot(50, 34, 1.4) +
          dot(64, 42.5, 1.4) +
          dot(74, 45, 1.4) +
          'M72 25h4v4h-4Zm6 0h4v4h-4Zm-6 6h4v4h-4Z' +
          line(0.7, [56, 50], [68, 50]) +
          line(0.7, [56, 53], [68, 53]) +
          line(0.7, [56, 56], [64, 56])
        }
      />
    </>
  );
}

/** Points at the board, with the back to us. */
function Pointer() {
  // The arms go under the torso since the figure is seen from behind. The short line past the hand
  // is the pointing finger. Its tip at (25.5, -14.5) lands on (60.5, 39), within the sheet on the
  // board.
  return (
    <G transform="translate(35 53.5)">
      <WorkerLeg colors={colors} hip={[-4, 28]} knee={[-5, 42]} foot={[-5.5, 56]} toe={-6} />
      <WorkerLeg colors={colors} hip={[4, 28]} knee={[5, 42]} foot={[5.5, 56]} toe={6} />
      <WorkerArm colors={colors} shoulder={[-7.5, 4]} elbow={[-12, 15]} hand={[-10, 26]} />
      <WorkerArm colors={colors} shoulder={[7.5, 4]} elbow={[17, 1]} hand={[23, -9]} />
      <Path fill={colors.skin} d={line(1.2, [24, -10.5], [25.5, -14.5])} />
      <WorkerTorso colors={colors} vest view="back" />
      <Path fill={colors.hatShade} d="M-3 3h6v7h-6ZM-9.4 21.2h5v3.3h-5Zm13.9 0h5v3.3h-5Z" />
      <WorkerHead colors={colors} view="back" />
    </G>
  );
}

/** Walks away to the right with a clipboard. */
function Walker() {
  // The clipboard lies between the two arms: the far one is painted first and the near one last.
  // The hair comes before torso and head so that it hangs behind them, and the dark frame of the
  // goggles comes before the white lens that sits in it.
  return (
    <G transform="translate(93 56) scale(.95)">
      <WorkerArm colors={colors} shoulder={[4, 5]} elbow={[9, 15]} hand={[15, 20]} />
      <WorkerLeg colors={colors} hip={[-2, 28]} knee={[-5, 42]} foot={[-13, 53.5]} toe={6} />
      <WorkerLeg colors={colors} hip={[1, 28]} knee={[8, 41]} foot={[10, 56]} />
      <Path
        fill={colors.hair}
        d="M-4-15c-5-.5-8 2.5-7.5 7.5.3 3-.5 5-2 6.5 4 .5 6.5-2 6.5-6 0-2.5 1-4 3-4.5Z"
      />
      <WorkerTorso colors={colors} view="side" />
      <WorkerHead colors={colors} hat={false} />
      <Path fill="#1F3749" d="M-3-12.3h4.2v-1.5H7l.9 2-.8 2.9H3c-1.1 0-1.8-.9-1.8-2.2H-3Z" />
      <Path fill="white" d="M1.8-13.3h4.8l.7 1.5-.7 2.3H3c-.8 0-1.2-.5-1.2-1.3Z" />
      <Path fill="#38D39F" d="m7 9 11-2 2.5 14-11 2Z" />
      <WorkerArm colors={colors} shoulder={[-3, 5]} elbow={[-3, 17]} hand={[8, 19]} />
    </G>
  );
}
