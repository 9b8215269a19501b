/*
 * Lets the user crop, turn, mirror and draw on one photo, and hands the path of a new file to
 * onFinish. The edit and the strokes are plain state, and no photo is written until save passes
 * them to savePhoto. The box is in fractions of the picture as shown, while the chosen ratio
 * compares lengths on the screen, so the shape of the turned picture converts between the two. If
 * there are strokes, savePhoto calls back through ask, which mounts a HiddenPage and waits for its
 * message.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { displayUri } from '../files';
import { Pressable } from '../pressable';
import { CropArea } from './CropArea';
import { Box, boxOfRatio, Edit, mirror, Size, turnedSize, turnLeft, UNEDITED } from './cropping';
import { HiddenPage } from './HiddenPage';
import { BLUE, buttonStyles, IconButton, WHITE } from './IconButton';
import { type ColourName, COLOURS, Palette } from './Palette';
import { savePhoto } from './savePhoto';
import type { Stroke } from './drawing';
import { typeface } from '../fonts';

/** What screen readers say for the buttons. */
export type Labels = Record<
  ('cancel' | 'done' | 'freeShape' | 'turn' | 'mirror' | 'reset' | 'draw' | 'undo') | ColourName,
  string
>;

type Props = {
  path: string;
  labels: Labels;
  /** Hears the path of the new photo, or null when the user leaves without one. */
  onFinish: (path: string | null) => void;
  /**
   * Gets the raw error of loading or of saving. Nothing is tried again here.
   */
  onFail: (error: unknown) => void;
};

/**
 * Sides are named by length, not direction, so that one entry serves wide and upright pictures.
 */
const RATIOS = [
  { long: 1, short: 1 },
  { long: 4, short: 3 },
  { long: 16, short: 9 },
];

export function CropEditor({ path, labels, onFinish, onFail }: Props) {
  const photo = usePhoto(path, onFail);
  const [edit, setEdit] = useState<Edit>(UNEDITED);
  // Width divided by height as seen on the screen, about 1.78 for 16:9. Null lets the box take any
  // shape.
  const [ratio, setRatio] = useState<number | null>(null);
  const [strokes, setStrokes] = useState<Stroke[]>([]);
  const [isDrawing, setDrawing] = useState(false);
  const [colour, setColour] = useState<ColourName>('red');
  const [isSaving, setSaving] = useState(false);
  // Set by ask during a save and then left in place. A second message does no harm, as a promise
  // settles once.
  const [page, setPage] = useState<Page | null>(null);

  // The size after the quarter turns: 4000 by 3000 turned once counts as 3000 by 4000. Mirroring
  // and cropping don't change it.
  const shown = photo && turnedSize(photo, edit);
  const shape = shown ? shown.width / shown.height : 1;
  // Merges into the latest edit, so a new box can't bring back an older turn or mirror state.
  const setBox = (box: Box) => setEdit((current) => ({ ...current, box }));

  const chooseRatio = (next: number | null) => {
    setRatio(next);
    // Box sides are fractions of unequal lengths, so the ratio is divided by the shape. A square
    // on a 4000 by 3000 photo gives 1 / 1.333 = 0.75: a box of width 0.75 and height 1, which is
    // 3000 by 3000 pixels. A null ratio leaves the box as it is.
    if (next) setBox(boxOfRatio(next / shape));
  };
  const turn = () => {
    setEdit(turnLeft);
    // A quarter turn swaps the sides of the box, so 16:9 has to become 9:16, or the next drag
    // would force the old shape on it. Null stays null.
    setRatio(ratio && 1 / ratio);
  };
  const reset = () => {
    // Must be this very object, not a copy: the reset button compares by identity to see that
    // there is nothing to reset. Four left turns therefore leave the button enabled, though the
    // picture looks untouched.
    setEdit(UNEDITED);
    setRatio(null);
    setStrokes([]);
  };
  const save = () => {
    if (!photo) return;
    // Puts a spinner in place of the done button, so it can't start a second save. It isn't set
    // back, as success and failure both leave through the callbacks.
    setSaving(true);
    // Turns a rendered page into a promise: the HiddenPage below resolves it with its message, or
    // rejects it when the page ends. savePhoto calls this only when there are strokes.
    const ask = (script: string) =>
      new Promise<string>((resolve, reject) => setPage({ script, resolve, reject }));
    // With both handlers in one call, an error thrown by onFinish doesn't also reach onFail.
    savePhoto(path, photo, { edit, strokes }, ask).then(onFinish, onFail);
  };

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.bar}>
        <IconButton icon="close" label={labels.cancel} onPress={() => onFinish(null)} />
        {isSaving ? (
          <ActivityIndicator color={WHITE} style={buttonStyles.button} />
        ) : (
          <IconButton icon="check" label={labels.done} isStrong onPress={save} disabled={!photo} />
        )}
      </View>
      <View style={styles.stage}>
        {photo ? (
          <CropArea
            uri={photo.uri}
            size={photo}
            edit={edit}
            ratio={ratio && ratio / shape}
            onChange={setBox}
            strokes={strokes}
            brush={isDrawing ? COLOURS[colour] : null}
            onDraw={(stroke) => setStrokes([...strokes, stroke])}
          />
        ) : (
          <ActivityIndicator color={WHITE} size="large" />
        )}
      </View>
      <View style={[styles.bar, styles.options]}>
        {isDrawing ? (
          <>
            <Palette labels={labels} selected={colour} onSelect={setColour} />
            <IconButton
              icon="undo"
              label={labels.undo}
              disabled={strokes.length === 0}
              onPress={() => setStrokes(strokes.slice(0, -1))}
            />
          </>
        ) : (
          <>
            <IconButton
              icon="crop-free"
              label={labels.freeShape}
              isOn={ratio === null}
              onPress={() => chooseRatio(null)}
            />
            {RATIOS.map(({ long, short }) => {
              // An upright picture gets the upright forms: 3000 by 4000 offers 1:1, 3:4 and 9:16.
              // The shape is that of the turned picture, so the labels flip with a turn.
              const [width, height] = shape < 1 ? [short, long] : [long, short];
              const label = `${width}:${height}`;
              // After a turn the ratio is 1 / (16 / 9), which may differ from 9 / 16 in its last
              // digits, so exact equality could lose the mark. The offered ratios lie much further
              // apart than this tolerance.
              const isOn = ratio !== null && Math.abs(ratio - width / height) < 0.001;
              return (
                <Pressable
                  key={long}
                  accessibilityRole="button"
                  accessibilityState={{ selected: isOn }}
                  style={buttonStyles.button}
                  onPress={() => chooseRatio(width / height)}
                >
                  <Text style={[styles.ratio, isOn && styles.on]}>{label}</Text>
                </Pressable>
              );
            })}
          </>
        )}
      </View>
      <View style={[styles.bar, styles.tools]}>
        <IconButton icon="rotate-90-degrees-ccw" label={labels.turn} onPress={turn} />
        <IconButton icon="flip" label={labels.mirror} onPress={() => setEdit(mirror)} />
        <IconButton
          icon="brush"
          label={labels.draw}
          isOn={isDrawing}
          onPress={() => setDrawing(!isDrawing)}
        />
        <IconButton
          icon="restart-alt"
          label={labels.reset}
          onPress={reset}
          disabled={edit === UNEDITED && strokes.length === 0}
        />
      </View>
      {page && (
        <HiddenPage
          script={page.script}
          onMessage={page.resolve}
          onFail={() => page.reject(new Error('The page ended.'))}
        />
      )}
    </SafeAreaView>
  );
}

/** One that works on the photo, and who waits for its message. */
type Page = { script: string; resolve: (message: string) => void; reject: (error: Error) => void };

/** The photo's address and size; null while it loads. */
function usePhoto(path: string, onFail: Props['onFail']): (Size & { uri: string }) | null {
  const [photo, setPhoto] = useState<(Size & { uri: string }) | null>(null);
  useEffect(() => {
    // Cleared on unmount or when the path changes, so a late answer can neither set an outdated
    // photo nor report its error.
    let isOpen = true;
    // The address and the size arrive in one state update, so the crop area never renders without
    // a size. A failure of either step ends in the second handler.
    displayUri(path)
      .then(async (uri) => ({ uri, ...(await sizeOf(uri)) }))
      .then(
        (loaded) => isOpen && setPhoto(loaded),
        (error) => isOpen && onFail(error),
      );
    return () => {
      isOpen = false;
    };
    // The host passes new functions at every render, and each editor has one photo.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [path]);
  return photo;
}

/**
 * Wraps the two callbacks of Image.getSize, so that an unreadable picture rejects and usePhoto can
 * pass it to onFail.
 */
function sizeOf(uri: string): Promise<Size> {
  return new Promise((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });
}

/**
 * The stage takes the height that the bars leave, and clips what reaches beyond it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 8 },
  stage: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  options: { justifyContent: 'center', gap: 8, paddingBottom: 0 },
  tools: { justifyContent: 'center', gap: 28 },
  ratio: { color: WHITE, ...typeface('Inter-Bold'), fontSize: 14 },
  on: { color: BLUE },
});
