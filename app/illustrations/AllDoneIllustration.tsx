/*
 * Paints a clipboard with four ticked rows on a shaded ground, in units of a 261 square shown at
 * 156 unless the caller's props say otherwise. Later elements cover earlier ones, so the ground
 * and the clipboard's shadow come first and the rows last. The constants below are read when the
 * components render, not while the module loads.
 */
import { ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';

import { useDrawingId } from './parts/Canvas';
import { DiscScene } from './parts/DiscScene';
import { Shaded } from './parts/Shaded';
import { dot, line } from './parts/shapes';

/** A clipboard on which everything is ticked. */
export function AllDoneIllustration(props: SvgProps) {
  return (
    <DiscScene size={261} given={{ width: 156, height: 156, ...props }}>
      <Shaded shade="shadow" from={[138.6, 131.4]} to={[121.13, 228.11]} d={GROUND} />
      <Shaded
        shade="shadow"
        from={[133.3, 222.99]}
        to={[133.3, 198.8]}
        opacity={0.45}
        d="M53.76 210.75a79.47 11.3 0 1 1 158.94 0a79.47 11.3 0 1 1-158.94 0Z"
      />
      <Clipboard />
      <Rows />
    </DiscScene>
  );
}

const GROUND =
  'M0 174.6L6.86 172.1C45 158 90 148.5 132.45 145.69C150 144.5 165 143.27 179.7 143.27C186 143.27 192 143.9 198.2 144.68C220 147.3 240 150.5 258.9 154.5L261 155V261H0Z';

/**
 * The paper covers the middle of the diagonal shade, which is left showing on a rim about 7 wide.
 * The lighter half of the knob starts 3.63 left of and above the centre 133.58 48.1, which is 5.13
 * away at 45 degrees, so its arc follows the dot's edge.
 */
function Clipboard() {
  return (
    <>
      <Rect x={73.24} y={51.59} width={120.7} height={159.55} rx={5.48} fill="#CBD5E0" />
      <Path
        fill="#A0AEC0"
        d="M73.24 90.43L193.94 182.9V205.66A5.48 5.48 0 0 1 188.46 211.14H78.72A5.48 5.48 0 0 1 73.24 205.66Z"
      />
      <Rect x={80.23} y={58.93} width={106.77} height={144.87} rx={2.27} fill="#EDF2F7" />
      <Path
        fill="#4A5568"
        d="M110.96 48.56h13.48v-.46a9.15 9.15 0 0 1 18.3 0v.46h13.53v13.98h-45.31Z"
      />
      <Path fill="#718096" d={`M110.96 48.56L156.27 62.54H110.96Z${dot(133.58, 48.1, 5.13)}`} />
      <Path fill="#A0AEC0" d="M129.95 44.47a5.13 5.13 0 0 0 7.26 7.26Z" />
      <Path fill="#CDE1F9" d="M110.96 62.54h45.31v.99h-45.31Z" />
    </>
  );
}

const rows = [75.35, 102.95, 130.55, 158.21];
/**
 * Adding half the width of 1.28 turns a top edge into a centre line: top 3.61 gives 4.25, which
 * lands at y 79.6 in the row at 75.35.
 */
const TEXT_LINES = [3.61, 6.52, 9.43, 12.34]
  .map((top) => line(1.28, [118.19, top + 0.64], [174.17, top + 0.64]))
  .join('');

/**
 * The G and the ClipPath must carry the same id. The clip trims the outer half of the box strokes
 * at the top of the first row and the bottom of the last.
 */
function Rows() {
  const id = useDrawingId('clip0');
  return (
    <G clipPath={`url(#${id})`}>
      <Defs>
        <ClipPath id={id}>
          <Rect x={92.4775} y={75.0573} width={82.3345} height={100.561} fill="white" />
        </ClipPath>
      </Defs>
      {rows.map((top) => (
        <G key={top} y={top}>
          <Path stroke="#A0AEC0" strokeMiterlimit={10} d="M92.77 0h17.2v17.18h-17.2Z" />
          <Path stroke="#F3F4F6" {...tick} d="M97.79 9.43l5.25 4.13 10.67-10.25" />
          <Path stroke="#2D3748" {...tick} d="M96.62 8.27l5.25 4.13 10.67-10.25" />
          <Path fill="#718096" d={TEXT_LINES} />
        </G>
      ))}
    </G>
  );
}

/**
 * Shared by two ticks: the dark one is painted second, 1.17 to the left and 1.16 higher, so the
 * pale one shows as an edge at its lower right.
 */
const tick = { strokeWidth: 4, strokeMiterlimit: 10 };
