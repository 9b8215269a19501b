/*
 * Renders two canvases together and checks in the native tree that each clips its content by its
 * own shape and that a caller's width wins over the canvas's.
 */
import { render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';

import { Canvas } from './Canvas';

type Node = { type: string; props: Record<string, unknown>; children: (Node | string)[] | null };

const find = (type: string, node: Node | string): Node[] =>
  typeof node === 'string'
    ? []
    : [
        ...(node.type === type ? [node] : []),
        ...(node.children ?? []).flatMap((child) => find(type, child)),
      ];

it('cuts each of several pictures on one page at its own edge', () => {
  render(
    <>
      <Canvas width={100} height={50} given={{ width: '100%', fill: 'red' }}>
        <Path d="M0 0h9" />
      </Canvas>
      <Canvas width={20} height={10} given={{}}>
        <Path d="M0 0h9" />
      </Canvas>
    </>,
  );
  // A fragment with two children at the root makes `toJSON` return an array.
  const pictures = screen.toJSON() as unknown as Node[];
  const edges = pictures.map((picture) => {
    const [clip] = find('RNSVGClipPath', picture);
    const [cut] = find('RNSVGGroup', picture).filter(({ props }) => props.clipPath);
    expect(cut?.props.clipPath).toBe(clip?.props.name);
    return clip?.props.name;
  });
  // A name shared by both pictures would leave one entry in the set.
  expect(new Set(edges).size).toBe(2);
  // The given width of 100% replaces the 100, but the view box keeps it.
  expect(pictures.map(({ props }) => [props.bbWidth, props.vbWidth])).toEqual([
    ['100%', 100],
    [20, 20],
  ]);
});
