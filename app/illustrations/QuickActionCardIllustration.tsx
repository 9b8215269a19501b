/*
 * Composes a card scene of a bulb on a plinth between two workers. Each helper draws one item in
 * place, and their order here sets the depth: the plinth lies under the bulb, and both workers are
 * painted over them. Inside a worker, the order of limbs, torso and held object decides which arm
 * is in front.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { Bulb } from './parts/Bulb';
import { CardGround } from './parts/CardGround';
import { dot } from './parts/shapes';
import { WorkerArm, WorkerHead, WorkerLeg, WorkerTorso } from './parts/Worker';

/** Two workers examine a giant light bulb. */
export function QuickActionCardIllustration(props: SvgProps) {
  // The size comes from the container, as width and height are 100%. The viewBox starts at x 20,
  // so the visible range is 20 to 300, and coordinates below 20 fall outside it.
  return (
    <Svg width="100%" height="100%" viewBox="20 0 280 130" fill="none" {...props}>
      <CardGround large="#E2D9F6" small="#A8EBAF" transform="translate(2 1)">
        <Path fill="#289E35" d={dot(66, 8, 1.2)} />
      </CardGround>
      <Plinth />
      <Bulb transform="translate(48 17) scale(1.8)" />
      <Visitor />
      <Photographer />
      <Path fill="#FF5B44" d={dot(40, 14, 1.4) + dot(94, 30, 1.7) + dot(26, 108, 1.2)} />
      <Path fill="#38D39F" d={dot(28, 30, 1.6)} />
      <Path fill="#014B7A" d={dot(107, 47, 1.3)} />
    </Svg>
  );
}

/**
 * The top and the two side faces meet at (66, 80), and both sides are 22 high. Keep that corner
 * common to all three, or the block opens at the seam.
 */
function Plinth() {
  return (
    <>
      <Path fill="white" d="m66 59 21 10.5L66 80 45 69.5Z" />
      <Path fill="#DDDDDD" d="M45 69.5 66 80v22L45 91.5Z" />
      <Path fill="#E8E8E8" d="M87 69.5 66 80v22l21-10.5Z" />
      <Path
        fill="#DDDDDD"
        d="M54 67.5c0-2.5 5.5-4.5 12-4.5s12 2 12 4.5-5.5 4.5-12 4.5-12-2-12-4.5Z"
      />
    </>
  );
}

/** Stands at the left with a tablet. */
function Visitor() {
  // The far arm is painted first and the near arm last, which puts the tablet between them. At
  // scale .8 the feet at y 56 land at 54 + 44.8 = 98.8 on the card.
  return (
    <G transform="translate(34 54) scale(.8)">
      <WorkerArm shoulder={[4, 5]} elbow={[7, 15]} hand={[16, 14]} />
      <WorkerLeg hip={[-3.5, 28]} knee={[-4, 42]} foot={[-7, 56]} />
      <WorkerLeg hip={[2.5, 28]} knee={[4.5, 42]} foot={[4, 56]} />
      <WorkerTorso view="side" />
      <WorkerHead />
      <G transform="translate(16 1) rotate(12)">
        <Path
          fill="#004B75"
          d="M1 0h10a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1H1a1 1 0 0 1-1-1V1a1 1 0 0 1 1-1Z"
        />
        <Path fill="white" d="M1.2 1.5h9.6v13H1.2Z" />
        <Path fill="#DDDDDD" d="M2.5 3h7v2h-7Zm0 6h7v2h-7Z" />
        <Path fill="#38D39F" d="M2.5 6h7v2h-7Z" />
        <Path fill="#0196F2" d="M2.5 12h2.5v1.3H2.5Z" />
      </G>
      <WorkerArm shoulder={[-3, 5]} elbow={[-1, 17]} hand={[13, 16]} />
    </G>
  );
}

/** Stands at the right with the back to us and holds up a phone. */
function Photographer() {
  // The phone's lower edge has its middle at about (-15, -3.7) after the turn, right by the raised
  // hand at (-16, -3). The arm is painted after the phone and so grips it from the front. Both
  // arms precede the torso because the figure is seen from behind, and the head is mirrored to
  // look left.
  return (
    <G transform="translate(96 71) scale(.87)">
      <WorkerLeg hip={[-4, 28]} knee={[-5, 42]} foot={[-6, 56]} toe={-7} />
      <WorkerLeg hip={[4, 28]} knee={[5, 42]} foot={[6, 56]} />
      <G transform="translate(-21 -17) rotate(-8)">
        <Path
          fill="#3A3A3A"
          d="M1 0h6a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H1a1 1 0 0 1-1-1V1a1 1 0 0 1 1-1Z"
        />
        <Path fill="white" d="M.8 1.5h6.4v10.5H.8Z" />
        <Path fill="#0381FF" opacity={0.3} d="M.8 1.5h6.4v10.5H.8Z" />
      </G>
      <WorkerArm shoulder={[-7.5, 4]} elbow={[-16, 9]} hand={[-16, -3]} />
      <WorkerArm shoulder={[7.5, 4]} elbow={[12, 14]} hand={[9, 24]} />
      <WorkerTorso vest view="back" />
      <WorkerHead beard transform="scale(-1 1)" />
    </G>
  );
}
