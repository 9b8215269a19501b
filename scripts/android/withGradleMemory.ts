import { AndroidConfig } from 'expo/config-plugins';

/** A release has all libraries checked in one process, for which Expo's template leaves too little. */
export const withGradleMemory = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [
    {
      propName: 'org.gradle.jvmargs',
      propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
    },
  ],
  'withGradleMemory',
);
