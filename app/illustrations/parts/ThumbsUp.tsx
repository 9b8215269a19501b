import { G, Path } from 'react-native-svg';

interface Props {
  skin: string;
  shade: string;
  /** Places the fist: its wrist lies at (0, 0), its fingers at the right, its thumb at y -10. */
  transform?: string;
}

export function ThumbsUp({ skin, shade, transform }: Props) {
  return (
    <G transform={transform}>
      <Path
        fill={skin}
        d="M-1.5-2.5C.5-4 1.5-5.5 1.8-8.5c.2-2 3.2-2 3.5.2.2 1.7-.1 3-.5 4.3h3c1.7 0 2 1.9.8 2.5 1.3.5 1.2 2.3 0 2.7 1 .6.8 2.2-.4 2.5.7.8.2 2.2-1.1 2.2H2.5C.8 5.9-.5 5.4-1.5 4.5v-7Z"
      />
      <Path fill={shade} opacity={0.3} d="M5-1.7h3.6v.5H5Zm0 2.6h3.6v.5H5Zm0 2.5h3.2v.5H5Z" />
    </G>
  );
}
