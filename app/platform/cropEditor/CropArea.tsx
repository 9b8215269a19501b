import { useRef, useState } from 'react';
import { GestureResponderEvent, Image, StyleSheet, View, type ViewStyle } from 'react-native';

import { Box, drag, Edit, Grip, gripAt, Size, turnedSize } from './cropping';
import { Strokes } from './Strokes';
import type { Stroke } from './drawing';
import { useBrush } from './useBrush';

type Props = {
  uri: string;
  size: Size;
  edit: Edit;
  /** Width to height of the box in fractions of the shown picture; null leaves it free. */
  ratio: number | null;
  onChange: (box: Box) => void;
  strokes: Stroke[];
  /** The colour in which fingers draw; null: they move the box. */
  brush: string | null;
  onDraw: (stroke: Stroke) => void;
};

/** Around the picture, so that fingers reach the corners of the box. */
const MARGIN = 24;
const REACH = 28;
const LEAST = 56;

/** The photo as large as fits, with the box that will remain of it. */
export function CropArea(props: Props) {
  const [room, setRoom] = useState<Size | null>(null);
  return (
    <View
      style={[styles.room, onlyOurs]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
    >
      {room && <Picture {...props} room={room} />}
    </View>
  );
}

function Picture({
  uri,
  size,
  edit,
  ratio,
  onChange,
  strokes,
  brush,
  onDraw,
  room,
}: Props & { room: Size }) {
  const turned = turnedSize(size, edit);
  const scale = Math.min(
    (room.width - 2 * MARGIN) / turned.width,
    (room.height - 2 * MARGIN) / turned.height,
  );
  const width = turned.width * scale;
  const height = turned.height * scale;
  const dragging = useDragging({ box: edit.box, ratio, width, height, onChange });
  const { stroke, touches } = useBrush({
    colour: brush ?? '',
    photo: size,
    edit,
    shown: { width, height },
    margin: MARGIN,
    onDraw,
  });

  const box = {
    left: edit.box.x * width,
    top: edit.box.y * height,
    width: edit.box.width * width,
    height: edit.box.height * height,
  };
  const image = { width: size.width * scale, height: size.height * scale };
  return (
    <View
      style={{ width: width + 2 * MARGIN, height: height + 2 * MARGIN }}
      {...(brush ? touches : dragging)}
    >
      <View testID="picture" pointerEvents="none" style={[styles.picture, { width, height }]}>
        <View
          style={{
            ...image,
            position: 'absolute',
            left: (width - image.width) / 2,
            top: (height - image.height) / 2,
            transform: [
              { scaleX: edit.isMirrored ? -1 : 1 },
              { rotate: `${edit.quarterTurns * 90}deg` },
            ],
          }}
        >
          <Image source={{ uri }} style={image} />
          <Strokes size={size} strokes={stroke ? [...strokes, stroke] : strokes} />
        </View>
        <Shade style={{ left: 0, top: 0, width, height: box.top }} />
        <Shade style={{ left: 0, top: box.top + box.height, width, bottom: 0 }} />
        <Shade style={{ left: 0, top: box.top, width: box.left, height: box.height }} />
        <Shade style={{ left: box.left + box.width, top: box.top, right: 0, height: box.height }} />
        <View testID="crop-box" style={[styles.box, box]}>
          {!brush && <Frame />}
        </View>
      </View>
    </View>
  );
}

/** Thirds to compose by, and corners to pull at. */
function Frame() {
  return (
    <>
      <View style={[styles.line, styles.firstRow]} />
      <View style={[styles.line, styles.secondRow]} />
      <View style={[styles.line, styles.firstColumn]} />
      <View style={[styles.line, styles.secondColumn]} />
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </>
  );
}

function Shade({ style }: { style: object }) {
  return <View style={[styles.shade, style]} />;
}

type Dragged = { box: Box; ratio: number | null; onChange: (box: Box) => void } & Size;

function useDragging({ box, ratio, width, height, onChange }: Dragged) {
  const start = useRef<{ grip: Grip; box: Box; pageX: number; pageY: number } | null>(null);

  const onResponderGrant = ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX, locationY, pageX, pageY } = nativeEvent;
    const point = { x: (locationX - MARGIN) / width, y: (locationY - MARGIN) / height };
    const reach = { width: REACH / width, height: REACH / height };
    const grip = gripAt(point, box, reach, ratio === null);
    start.current = grip && { grip, box, pageX, pageY };
  };
  const onResponderMove = ({ nativeEvent }: GestureResponderEvent) => {
    if (!start.current) return;
    const { grip, pageX, pageY } = start.current;
    const by = {
      x: (nativeEvent.pageX - pageX) / width,
      y: (nativeEvent.pageY - pageY) / height,
    };
    const least = { width: Math.min(1, LEAST / width), height: Math.min(1, LEAST / height) };
    onChange(drag(start.current.box, grip, by, least, ratio));
  };
  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant,
    onResponderMove,
  };
}

/** In a browser two fingers would enlarge the page. */
const onlyOurs = { touchAction: 'none' } as ViewStyle;

const LINE = 'rgba(255, 255, 255, 0.5)';
const CORNER = 22;

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', left: MARGIN, top: MARGIN },
  shade: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { position: 'absolute', borderWidth: 1, borderColor: '#ffffff' },
  line: { position: 'absolute', backgroundColor: LINE },
  firstRow: { left: 0, right: 0, top: '33.33%', height: StyleSheet.hairlineWidth },
  secondRow: { left: 0, right: 0, top: '66.67%', height: StyleSheet.hairlineWidth },
  firstColumn: { top: 0, bottom: 0, left: '33.33%', width: StyleSheet.hairlineWidth },
  secondColumn: { top: 0, bottom: 0, left: '66.67%', width: StyleSheet.hairlineWidth },
  corner: { position: 'absolute', width: CORNER, height: CORNER, borderColor: '#ffffff' },
  topLeft: { left: -3, top: -3, borderLeftWidth: 4, borderTopWidth: 4 },
  topRight: { right: -3, top: -3, borderRightWidth: 4, borderTopWidth: 4 },
  bottomLeft: { left: -3, bottom: -3, borderLeftWidth: 4, borderBottomWidth: 4 },
  bottomRight: { right: -3, bottom: -3, borderRightWidth: 4, borderBottomWidth: 4 },
});
