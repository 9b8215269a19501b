import { Shaded } from './Shaded';

interface Props {
  height: number;
  width?: number;
}

/** The pale disc on which the scenes of the empty states lie. */
export function Disc({ height, width = height }: Props) {
  const half = `${width / 2} ${height / 2} 0 0 1`;
  return (
    <Shaded
      shade="backdrop"
      from={[0, height * 0.779]}
      to={[0, height * -0.00256]}
      d={`M0 ${height / 2}A${half} ${width} ${height / 2}A${half} 0 ${height / 2}Z`}
    />
  );
}
