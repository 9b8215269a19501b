import { useId } from 'react';
import { Defs, Ellipse, LinearGradient, Stop } from 'react-native-svg';

interface Props {
  height: number;
  width?: number;
}

/** The pale disc on which the empty states' scenes lie. */
export function Disc({ height, width = height }: Props) {
  const backdrop = useId();
  return (
    <>
      <Defs>
        <LinearGradient
          id={backdrop}
          x1={0}
          x2={0}
          y1={height * 0.779}
          y2={height * -0.00256}
          gradientUnits="userSpaceOnUse"
        >
          <Stop stopColor="#EDF1F5" />
          <Stop offset={0.999} stopColor="#CFD5DF" />
        </LinearGradient>
      </Defs>
      <Ellipse
        cx={width / 2}
        cy={height / 2}
        rx={width / 2}
        ry={height / 2}
        fill={`url(#${backdrop})`}
      />
    </>
  );
}
