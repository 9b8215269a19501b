import { cpSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { withDangerousMod, withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

const START = 'super.onCreate()\n';

/** Has the Android app send nothing twice that creates something: see `PostsOnce.java`. */
export const withPostsOnce: ConfigPlugin = (config) =>
  withDangerousMod(
    withMainApplication(config, ({ modResults, ...rest }) => {
      if (!modResults.contents.includes(START)) throw new Error('MainApplication starts otherwise.');
      const contents = modResults.contents.replace(
        START,
        `${START}    com.tovima.network.PostsOnce.install()\n`,
      );
      return { ...rest, modResults: { ...modResults, contents } };
    }),
    [
      'android',
      (mod) => {
        const folder = join(
          mod.modRequest.platformProjectRoot,
          'app/src/main/java/com/tovima/network',
        );
        mkdirSync(folder, { recursive: true });
        cpSync(join(__dirname, 'PostsOnce.java'), join(folder, 'PostsOnce.java'));
        return mod;
      },
    ],
  );
