import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ComponentProps, useEffect, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { displayUri } from '../files';
import { CropArea } from './CropArea';
import { Box, boxOfRatio, Edit, mirror, Size, turnedSize, turnLeft, UNEDITED } from './cropping';
import { savePhoto } from './savePhoto';

/** What screen readers say for the buttons. */
export type Labels = Record<'cancel' | 'done' | 'freeShape' | 'turn' | 'mirror' | 'reset', string>;

type Props = {
  path: string;
  labels: Labels;
  /** Hears the path of the new photo, or null when the user leaves without one. */
  onFinish: (path: string | null) => void;
  onFail: (error: unknown) => void;
};

const RATIOS = [
  { long: 1, short: 1 },
  { long: 4, short: 3 },
  { long: 16, short: 9 },
];

export function CropEditor({ path, labels, onFinish, onFail }: Props) {
  const photo = usePhoto(path, onFail);
  const [edit, setEdit] = useState<Edit>(UNEDITED);
  const [ratio, setRatio] = useState<number | null>(null);
  const [isSaving, setSaving] = useState(false);

  const shown = photo && turnedSize(photo, edit);
  const shape = shown ? shown.width / shown.height : 1;
  const setBox = (box: Box) => setEdit((current) => ({ ...current, box }));

  const chooseRatio = (next: number | null) => {
    setRatio(next);
    if (next) setBox(boxOfRatio(next / shape));
  };
  const turn = () => {
    setEdit(turnLeft);
    setRatio(ratio && 1 / ratio);
  };
  const reset = () => {
    setEdit(UNEDITED);
    setRatio(null);
  };
  const save = () => {
    if (!photo) return;
    setSaving(true);
    savePhoto(path, photo, edit).then(onFinish, onFail);
  };

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.bar}>
        <IconButton icon="close" label={labels.cancel} onPress={() => onFinish(null)} />
        {isSaving ? (
          <ActivityIndicator color={WHITE} style={styles.button} />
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
          />
        ) : (
          <ActivityIndicator color={WHITE} size="large" />
        )}
      </View>
      <View style={[styles.bar, styles.ratios]}>
        <IconButton
          icon="crop-free"
          label={labels.freeShape}
          isOn={ratio === null}
          onPress={() => chooseRatio(null)}
        />
        {RATIOS.map(({ long, short }) => {
          const [width, height] = shape < 1 ? [short, long] : [long, short];
          const label = `${width}:${height}`;
          const isOn = ratio !== null && Math.abs(ratio - width / height) < 0.001;
          return (
            <Pressable
              key={long}
              accessibilityRole="button"
              accessibilityState={{ selected: isOn }}
              style={styles.button}
              onPress={() => chooseRatio(width / height)}
            >
              <Text style={[styles.ratio, isOn && styles.on]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      <View style={[styles.bar, styles.tools]}>
        <IconButton icon="rotate-90-degrees-ccw" label={labels.turn} onPress={turn} />
        <IconButton icon="flip" label={labels.mirror} onPress={() => setEdit(mirror)} />
        <IconButton
          icon="restart-alt"
          label={labels.reset}
          onPress={reset}
          disabled={edit === UNEDITED}
        />
      </View>
    </SafeAreaView>
  );
}

type IconButtonProps = {
  icon: ComponentProps<typeof MaterialIcons>['name'];
  label: string;
  isOn?: boolean;
  isStrong?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

function IconButton({ icon, label, isOn, isStrong, disabled, onPress }: IconButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isOn, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        isStrong && styles.strong,
        (pressed || disabled) && styles.faint,
      ]}
    >
      <MaterialIcons name={icon} size={26} color={isOn ? BLUE : WHITE} />
    </Pressable>
  );
}

/** The photo's address and size; null while it loads. */
function usePhoto(path: string, onFail: Props['onFail']): (Size & { uri: string }) | null {
  const [photo, setPhoto] = useState<(Size & { uri: string }) | null>(null);
  useEffect(() => {
    let isOpen = true;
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

function sizeOf(uri: string): Promise<Size> {
  return new Promise((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });
}

const WHITE = '#ffffff';
const BLUE = '#64b5f6';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 8 },
  stage: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  ratios: { justifyContent: 'center', gap: 12, paddingBottom: 0 },
  tools: { justifyContent: 'center', gap: 40 },
  button: {
    minWidth: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
  strong: { backgroundColor: '#1e88e5' },
  faint: { opacity: 0.4 },
  ratio: { color: WHITE, fontFamily: 'Inter-Bold', fontSize: 14 },
  on: { color: BLUE },
});
