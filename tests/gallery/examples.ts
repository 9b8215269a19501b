/// <reference types="expo/types/metro-require" />
import type { ReactElement } from 'react';

/** What a `<Name>.gallery.tsx` exports: its examples by the name of the state that they show. */
type Examples = Record<string, ReactElement>;

const files = require.context('../../app', true, /\.gallery\.tsx$/);

export const examples = files.keys().map((file) => {
  const [, folder = '', name = ''] = /^\.\/(.+)\/([^/]+)\.gallery\.tsx$/.exec(file) ?? [];
  return { name, folder: `app/${folder}`, load: () => files<{ gallery: Examples }>(file).gallery };
});
