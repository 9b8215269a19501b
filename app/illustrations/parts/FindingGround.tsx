import { G, Path } from 'react-native-svg';

/** The pale ground of what was made from a finding: within x 0 to 146 and y 1 to 126. */
export function FindingGround({ transform }: { transform?: string }) {
  return (
    <G transform={transform}>
      <Path
        fill="#DFF5FE"
        d="M0 66C0 36 18 30 36 20 54 9 66 1 90 1c32 0 56 24 56 56 0 36-24 66-64 68-24 1-42-1-58-9C8 108 0 90 0 66Z"
      />
      <Path
        fill="#B5E6FB"
        d="M3 84c12-10 22-22 38-20 20 2 26 20 46 20 22 0 38-12 58-18-4 34-26 57-63 59-24 1-42-1-58-9C12 110 5 98 3 84Z"
      />
    </G>
  );
}
