import { Shaded } from './Shaded';

/** The ground of a scene 156 high: a gentle horizon with its crest right of the centre. */
export function Ground() {
  return (
    <Shaded
      shade="shadow"
      from={[84, 84]}
      to={[78, 148]}
      d="M0 102.5C22 93 48 87.5 76 86c20-1.2 34-2.3 48-1.7 12 .5 22 2 32 4.2l12 3v68H0Z"
    />
  );
}

/** A bank of clouds across a scene 156 wide; it fades out towards the ground. */
export function Clouds() {
  return (
    <Shaded
      shade="mist"
      from={[0, 46]}
      to={[0, 97]}
      opacity={0.8}
      d="M0 62.5a11 11 0 0 1 18 3 9 9 0 0 1 14-3 14 14 0 0 1 25-5 10 10 0 0 1 15 2 13 13 0 0 1 24-7 16 16 0 0 1 28 4 9 9 0 0 1 13 5 12 12 0 0 1 21 0V103H0Z"
    />
  );
}

/** A small cloud, 20 wide and 7 high. */
export const smallCloud = 'M0 7a3.4 3.4 0 0 1 4-4.8A5.5 5.5 0 0 1 13.5 2a4 4 0 0 1 5 4.9Z';
