/*
 * Shows the image in different fits, with a tint, with an unknown id and with a download that
 * fails. For the last case `Stored` puts the photo into the store.
 */
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { saveSingle } from 'app/data/photos/actions';
import type { MediaObject } from 'app/data/photos/types';
import { useActions } from 'app/state/hooks';

import { picture } from '../../../tests/gallery/picture';
import { Image } from './Image';

/** Nobody is signed in here, so its file can't be fetched. */
const unreachable: MediaObject = {
  id: 'unreachable',
  url: 'http://localhost/unreachable',
  provider: 'AWS_S3',
  mimeType: 'image/jpeg',
  fileExtension: '.jpg',
  resourceType: 'image',
  originalFileName: 'image',
};

/**
 * Effects run after the first render, and those of the children before this one, so the image is
 * mounted before its photo is saved.
 */
function Stored({ children }: { children: ReactNode }) {
  const save = useActions(saveSingle);
  useEffect(() => {
    save(unreachable);
  }, [save]);
  return children;
}

/**
 * Gives each image a definite box of 160 by 90, so that the ways of fitting can be compared.
 */
const Frame = ({ children }: { children: ReactNode }) => (
  <View style={{ width: 160, height: 90, margin: 16 }}>{children}</View>
);

export const gallery = {
  Cover: (
    <Frame>
      <Image image={picture()} />
    </Frame>
  ),
  Contain: (
    <Frame>
      <Image image={picture()} resizeMode="contain" />
    </Frame>
  ),
  Tinted: (
    <Frame>
      <Image image={picture()} resizeMode="center" tintColor="#289E35" />
    </Frame>
  ),
  'Unknown id': (
    <Frame>
      <Image image="nobody" />
    </Frame>
  ),
  Failed: (
    <Stored>
      <Frame>
        <Image image={unreachable} />
      </Frame>
    </Stored>
  ),
};
