import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import type { Edit, Size } from './cropping';
import { type Point, smoothPath, type Stroke, strokeWidth, toPhoto } from './drawing';

type Options = {
  colour: string;
  photo: Size;
  edit: Edit;
  /** The picture on the screen, and the margin around it that takes touches too. */
  shown: Size;
  margin: number;
  onDraw: (stroke: Stroke) => void;
};

/** Draws with one finger: the line under it, and what a view needs to hear its touches. */
export function useBrush({ colour, photo, edit, shown, margin, onDraw }: Options) {
  const [line, setLine] = useState<{ start: Point; page: Point; points: Point[] } | null>(null);
  const stroke = line && { colour, path: smoothPath(line.points) };

  const pointAt = ({ x, y }: Point) =>
    toPhoto({ x: x / shown.width, y: y / shown.height }, photo, edit);

  const onResponderGrant = ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX, locationY, pageX, pageY } = nativeEvent;
    const start = { x: locationX - margin, y: locationY - margin };
    setLine({ start, page: { x: pageX, y: pageY }, points: [pointAt(start)] });
  };
  const onResponderMove = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    setLine((current) => {
      if (!current) return null;
      const { start, page, points } = current;
      const next = pointAt({ x: start.x + pageX - page.x, y: start.y + pageY - page.y });
      const last = points.at(-1)!;
      const distance = Math.hypot(next.x - last.x, next.y - last.y);
      // Nobody sees the difference, and a long line stays quick.
      if (distance < strokeWidth(photo) / 2) return current;
      return { start, page, points: [...points, next] };
    });
  };
  const finish = () => {
    if (stroke) onDraw(stroke);
    setLine(null);
  };
  return {
    stroke,
    touches: {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant,
      onResponderMove,
      onResponderRelease: finish,
      onResponderTerminate: finish,
    },
  };
}
