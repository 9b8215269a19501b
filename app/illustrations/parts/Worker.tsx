/*
 * Supplies the parts of a worker as separate pieces, which a picture places and stacks itself.
 * Head and trunk are fixed path data, picked by view and drawn around a neck at (0, 0). Arms and
 * legs are computed from the positions of their joints through `limb`, so a pose is just a set of
 * points. The parts know nothing of each other: a picture that wants other colours or another view
 * has to hand them to each part it uses.
 */
import { G, Path } from 'react-native-svg';

import { limb, type Joint } from './limb';

export type Point = readonly [x: number, y: number];

export interface WorkerColors {
  skin: string;
  skinShade: string;
  /**
   * Also paints the nose, which only the front view has.
   */
  hat: string;
  /**
   * Tints two places at the strength of `veil`: the face under the hat and the ribs on the dome.
   */
  hatShade: string;
  brim: string;
  shirt: string;
  vest: string;
  stripes: string;
  trousers: string;
  trousersShade: string;
  boots: string;
  /**
   * Also paints the beard, and the crown when there is no hat.
   */
  hair: string;
  /**
   * Painted opaque over the shirt; `veil` does not thin it.
   */
  folds: string;
  /** How strongly the shades show. */
  veil: number;
}

/**
 * The default of each part. With a veil of 0.3 a shade lets 70 percent of the colour beneath it
 * through: the skin #FF6F43 under the shade #F23719 shows as about #FB5E36.
 */
export const workerColors: WorkerColors = {
  skin: '#FF6F43',
  skinShade: '#F23719',
  hat: '#E0401B',
  hatShade: '#AD250E',
  brim: '#A5210C',
  shirt: '#FDFDFD',
  vest: '#E0401B',
  stripes: '#FDFDFD',
  trousers: '#2B4765',
  trousersShade: '#233E5F',
  boots: '#243747',
  hair: '#001B37',
  folds: '#E8EBEE',
  veil: 0.3,
};

/** Of the dialogs' pictures, whose shades are opaque. */
export const brightWorkerColors: WorkerColors = {
  ...workerColors,
  skin: '#FF6430',
  skinShade: '#F04316',
  hat: '#F32A00',
  hatShade: '#DC1E00',
  brim: '#B70200',
  shirt: '#FDFDFE',
  vest: '#F32A00',
  stripes: '#FDFDFE',
  trousers: '#234768',
  trousersShade: '#1B3E62',
  boots: '#1F3749',
  hair: '#001B39',
  folds: '#FDFDFE',
  veil: 1,
};

interface Looks {
  colors?: WorkerColors;
  /** Which side of the worker shows; "side" looks to the right. */
  view?: 'front' | 'side' | 'back';
}

interface HeadProps extends Looks {
  /**
   * Changes nothing in the back view, whose beard outline is empty.
   */
  beard?: boolean;
  /**
   * When false, the shadow, dome, ribs and brim go together and the crown is drawn instead.
   */
  hat?: boolean;
  transform?: string;
}

/** A head with a hard hat: its neck ends at (0, 0), the hat's top lies at y -21. */
export function WorkerHead({
  colors = workerColors,
  view = 'side',
  beard = false,
  hat = true,
  transform,
}: HeadProps) {
  // The views share one set of keys, so the same layers serve each of them, and a part that a view
  // lacks is an empty path. The order matters: the face covers the upper edge of the neck's shade,
  // and the hat comes last to cover the hair.
  const shape = heads[view];
  return (
    <G transform={transform}>
      <Path fill={colors.skin} d={shape.neck} />
      <Path fill={colors.skinShade} opacity={colors.veil} d={shape.neckShade} />
      <Path fill={colors.skin} d={shape.face} />
      <Path fill={colors.hair} d={shape.hair} />
      {beard && <Path fill={colors.hair} d={shape.beard} />}
      <Path fill={colors.hat} d={shape.nose} />
      {hat ? (
        <>
          <Path fill={colors.hatShade} opacity={colors.veil} d={shape.shadow} />
          <Path fill={colors.hat} d={shape.dome} />
          <Path fill={colors.hatShade} opacity={colors.veil} d={shape.ribs} />
          <Path fill={colors.brim} d={shape.brim} />
        </>
      ) : (
        <Path fill={colors.hair} d={shape.crown} />
      )}
    </G>
  );
}

/** A crown is the hair that a hat would hide. */
const heads = {
  side: {
    crown:
      'M-4.5-7.5C-7.5-13-5.5-19.5 1-19.5c4 0 6.4 2.3 6 5.5-2.7.9-5.7.6-8-.7-1.2 1.5-.2 2.5-.7 4.2-1.3-.2-1.9.8-1.5 2Z',
    neck: 'M-3.6-8h6.6v8.5c-1.8 1.5-4.7 1.5-6.6 0Z',
    neckShade: 'M-3-4.5c1.5 1.8 3.9 2.4 6 2v1.9c-3 0-5.3-1.4-6-3.9Z',
    face: 'M-4.6-14h10v3l1.5 2.6-1.3.6c0 3.4-1.5 5.6-4.2 5.6-3.6 0-6-3.6-6-7.8v-4Z',
    hair: 'M-5.2-14h5v3.3c-1.2-.9-2.6-.2-2.5 1.2.1 1.2.8 1.9 1.5 2.1l-.5 1.7c-2.2.2-3-.7-3.1-1.7-.3-2-.4-4.2-.4-6.6Z',
    beard:
      'M-1.8-8c.6.2 1.1 0 1.3-.5.9 1 2 1.4 3.4 1.3.9-.6 1.9-.6 2.7-.2.1 4-1.6 6.7-4.4 6.7-2.9 0-4.6-3.3-4.4-7.3h1.4Z',
    nose: '',
    shadow: 'M-1-13.5h6.5v2.3c-2.3-.8-4.3-1.1-6.5-1v-1.3Z',
    dome: 'M-6.4-13.3c-.4-5 2.4-8.2 6.7-8.2 4 0 6.7 2.8 6.7 7.5l-13.4.7Z',
    ribs: 'M-1-21.4c-1.7 2-2.4 4.6-2.3 7.9l1.7-.1c-.1-3.2.7-6 2.3-7.9H-1Zm3.5.2c1.2 2 1.7 4.4 1.6 7l1.5-.1c0-2.5-.5-4.5-1.6-6.2l-1.5-.7Z',
    brim: 'M-6.7-14 7-14.8c2 0 3 .7 3.3 1.9l-16.8.8c-.8 0-1-1.8-.2-1.9Z',
  },
  front: {
    crown:
      'M-5.6-11.2c-1-5.2 1-8.3 5.6-8.3s6.6 3.1 5.6 8.3l-1.2-.6c-.1-1.4-.5-2.4-1.2-3.2-2.3.9-5.6.8-7-.4-.3 1.3-.6 2.3-.6 3.6Z',
    neck: 'M-3-7h6v7.5c-1.7 1.5-4.3 1.5-6 0Z',
    neckShade: 'M-3-4.8c1.7 1.5 4.3 1.5 6 0v2.4c-1.7 1.3-4.3 1.3-6 0Z',
    face: 'M-5.4-14h10.8v2.6c1.4-.2 1.4 3 0 2.9-.4 4-2.4 6.3-5.4 6.3s-5-2.3-5.4-6.3c-1.4.1-1.4-3.1 0-2.9V-14Z',
    hair: 'M-5.5-14h1.4v2.5l-1.3 1.7ZM5.5-14h-1.4v2.5l1.3 1.7Z',
    beard:
      'M-5.4-10.5c.9 1.7 1.8 2.7 3 2.9 1.5-.8 3.3-.8 4.8 0 1.2-.2 2.1-1.2 3-2.9.3 5.7-1.9 9.7-5.4 9.7s-5.7-4-5.4-9.7Z',
    nose: 'M-.6-11.5h1.2l.6 2.3c-.6.6-1.8.6-2.4 0l.6-2.3Z',
    shadow: 'M-5.4-13.5h10.8v1.5c-3.5-.7-7.3-.7-10.8 0v-1.5Z',
    dome: 'M-6.8-13.5c0-5 2.6-8 6.8-8s6.8 3 6.8 8H-6.8Z',
    ribs: 'M-2.9-20.8c-1 2-1.4 4.5-1.4 7.3h1.5c0-3 .4-5.7 1.4-7.9l-1.5.6Zm5.8 0c1 2 1.4 4.5 1.4 7.3H2.8c0-3-.4-5.7-1.4-7.9l1.5.6Z',
    brim: 'M-7.5-14.4c4.8-1 10.2-1 15 0 1.3.3 1.3 2 0 1.9-4.9-.6-10.1-.6-15 0-1.3.1-1.3-1.6 0-1.9Z',
  },
  back: {
    crown: '',
    neck: 'M-3-7h6v7.5c-1.7 1.5-4.3 1.5-6 0Z',
    neckShade: 'M-3-5.5h6v1.8c-1.9.8-4.1.8-6 0Z',
    face: 'M-5.4-14h10.8v2.6c1.4-.2 1.4 3 0 2.9-.4 2.9-2 4.5-5.4 4.5s-5-1.6-5.4-4.5c-1.4.1-1.4-3.1 0-2.9V-14Z',
    hair: 'M-4.9-14h9.8v6.5c-1 2.3-2.5 3-4.9 3s-3.9-.7-4.9-3V-14Z',
    beard: '',
    nose: '',
    shadow: '',
    dome: 'M-6.8-12.5c-.3-6 2.4-9 6.8-9s7.1 3 6.8 9c-4.5.9-9.1.9-13.6 0Z',
    ribs: 'M-2.9-20.8c-1 2-1.5 5-1.5 8.7l1.6.2c0-4 .4-7.3 1.4-9.5l-1.5.6Zm5.8 0c1 2 1.5 5 1.5 8.7l-1.6.2c0-4-.4-7.3-1.4-9.5l1.5.6Z',
    brim: 'M-7-13.2c4.6 1 9.4 1 14 0 .9-.1.9 1.4 0 1.6-4.6 1-9.4 1-14 0-.9-.2-.9-1.7 0-1.6Z',
  },
};

/**
 * Neighbouring joints must lie at least as far apart as their radii differ, which is 0.4 for the
 * upper arm and 0.7 for the forearm. Closer than that, `limb` takes the arc cosine of a number
 * above 1 and NaN ends up in the path.
 */
interface ArmProps {
  colors?: WorkerColors;
  shoulder: Point;
  elbow: Point;
  /**
   * The wrist; the fist reaches 2.2 further in the direction of the forearm, plus its round end.
   */
  hand: Point;
}

/** How much of the upper arm a sleeve covers. */
const SLEEVE = 0.6;

/** A bare arm in a short sleeve. */
export function WorkerArm({ colors = workerColors, shoulder, elbow, hand }: ArmProps) {
  // A joint on the straight line from the shoulder, at part 0, to the elbow, at part 1. With the
  // shoulder at (0, 0) and the elbow at (0, 10), the hem of the sleeve at 0.6 lies at (0, 6).
  const at = (part: number, radius: number): Joint => [
    shoulder[0] + (elbow[0] - shoulder[0]) * part,
    shoulder[1] + (elbow[1] - shoulder[1]) * part,
    radius,
  ];
  // The shade runs from 0.55 to 0.75 of the upper arm and the sleeve, which is wider, covers it up
  // to 0.6. What remains looks like the shadow of the hem on the skin, so the sleeve has to be
  // painted last.
  return (
    <>
      <Path
        fill={colors.skin}
        d={limb([
          [...shoulder, 2.6],
          [...elbow, 2.2],
          [...hand, 1.5],
        ])}
      />
      <Path fill={colors.skin} d={limb([[...hand, 2], along(elbow, hand, 2.2, 1.7)])} />
      <Path
        fill={colors.skinShade}
        opacity={colors.veil}
        d={limb([at(SLEEVE - 0.05, 2.4), at(SLEEVE + 0.15, 2.3)], true)}
      />
      <Path fill={colors.shirt} d={limb([[...shoulder, 3.4], at(SLEEVE, 3.3)], true)} />
    </>
  );
}

interface LegProps {
  colors?: WorkerColors;
  hip: Point;
  knee: Point;
  foot: Point;
  /** The boot's length; negative when it points to the left. */
  toe?: number;
  /**
   * Replaces the colour of the trousers alone; the boot keeps that of the set.
   */
  fill?: string;
}

/** A leg in work trousers and a boot, whose sole lies 3 below `foot`. */
export function WorkerLeg({ colors = workerColors, hip, knee, foot, toe = 7, fill }: LegProps) {
  const [x, y] = foot;
  // Either 1 or -1, which mirrors each horizontal distance of the boot. A toe of 0 would give 0
  // and a boot without width.
  const side = Math.sign(toe);
  // For a foot at (0, 0) and a toe of 7 the boot starts 4.6 wide at y -3, slopes to (5.6, 1) and
  // ends at (6.6, 3). A toe shorter than 4 would turn the instep backwards. The trousers follow
  // the boot because their straight hem, around y -1.5, has to cover its upper edge.
  return (
    <>
      <Path
        fill={colors.boots}
        d={`M${x - 2.3 * side} ${y - 3}h${4.6 * side}l${0.3 * side} 2.5 ${toe - 4 * side} 1.5q${1.2 * side} .6 ${side} 2H${x - 2.3 * side}Z`}
      />
      <Path
        fill={fill ?? colors.trousers}
        d={limb(
          [
            [...hip, 4.6],
            [...knee, 3.6],
            [x, y - 1.5, 2.9],
          ],
          true,
        )}
      />
    </>
  );
}

interface TorsoProps extends Looks {
  vest?: boolean;
}

/** A trunk from the neck at (0, 0) down to the belt at y 25, 19 wide at the shoulders. */
export function WorkerTorso({ colors = workerColors, view = 'front', vest = false }: TorsoProps) {
  // The trunk defaults to the front but the head to the side, so a picture that leaves the view
  // out of both gets a turned head.
  const shape = trunks[view];
  return (
    <>
      <Path fill={colors.shirt} d={shape.shirt} />
      <Path fill={colors.folds} d={shape.folds} />
      {vest && (
        <>
          <Path fill={colors.vest} d={shape.vest} />
          <Path fill={colors.stripes} d={shape.stripes} />
        </>
      )}
    </>
  );
}

/**
 * In each view the shirt ends at y 26 and the vest at 24.5, so a strip of shirt shows below the
 * vest. The outlines of a view belong together: the stripes follow the sides of the vest, and a
 * change to one calls for a look at the other.
 */
const trunks = {
  front: {
    folds: 'M9 13l.4 13H5.5C8 22 8.5 17.5 8.2 11Z',
    shirt:
      'M-3.5-1c2 1.5 5 1.5 7 0 4 .8 6.5 2 7 5.5L9 13l.4 13H-9.4L-9 13l-1.5-8.5c.5-3.5 3-4.7 7-5.5Z',
    vest: 'M-4.5-.8c.5 4 2 7 4.5 9.3C2.5 6.2 4 3.2 4.5-.8l3.3 1C7.5 4 8 8 9.2 11l.4 13.5H-9.6L-9.2 11C-8 8-7.5 4-7.8.2l3.3-1Z',
    stripes: 'M-6.9 0h2v13h-2Zm11.8 0h2v13h-2ZM-9.3 13H9.3v2.2H-9.3Zm0 6H9.4v2.2H-9.4Z',
  },
  side: {
    folds: 'M-8.5 6c-.1 2 .2 4.7.5 7l.5 13h3C-6.3 20-6.8 12-5.8 1-7.5 2-8.4 3.7-8.5 6Z',
    shirt: 'M-3-1c2 1.4 4 1.4 6 0 3 1 4.8 3.5 5 7l-.5 7 .3 13H-7.5L-8 13-8.5 6c.2-4 2.5-6 5.5-7Z',
    vest: 'M-4-.6c2.5 3 4.5 5 7.5 6.5L4.3.2C6.5 1.5 7.9 3.5 8 6l-.5 7 .3 11.5H-7.7L-8 13-8.5 6c.2-3.5 2-5.5 4.5-6.6Z',
    stripes: 'M-4 0h2v13h-2ZM-8.1 13H7.6v2.2H-8.1Zm.2 6H7.7v2.2H-7.9Z',
  },
  back: {
    folds: '',
    shirt:
      'M-3.5-1c2 1 5 1 7 0 4 .8 6.5 2 7 5.5L9 13l.4 13H-9.4L-9 13l-1.5-8.5c.5-3.5 3-4.7 7-5.5Z',
    vest: 'M-4.5-.8c2.5 1.3 6.5 1.3 9 0l3.3 1C7.5 4 8 8 9.2 11l.4 13.5H-9.6L-9.2 11C-8 8-7.5 4-7.8.2l3.3-1Z',
    stripes: 'M-6.9 0h2v13h-2Zm11.8 0h2v13h-2ZM-9.3 13H9.3v2.2H-9.3Zm0 6H9.4v2.2H-9.4Z',
  },
};

/** The point that lies `distance` beyond `to`, coming from `from`. */
function along(from: Point, to: Point, distance: number, radius: number): Joint {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  // Dividing by the length turns the distance into a share of the whole way, so the two points
  // must differ. From (0, 0) to (0, 10) a distance of 2.2 is a share of 0.22 and gives (0, 12.2).
  const part = distance / length;
  return [to[0] + (to[0] - from[0]) * part, to[1] + (to[1] - from[1]) * part, radius];
}
