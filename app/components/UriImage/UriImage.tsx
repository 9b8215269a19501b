import { memo } from 'react';

import { Picture } from 'app/platform/picture/Picture';
import type { PictureLook } from 'app/platform/picture/pictureLook';

interface Props extends PictureLook {
  config: { uri: string };
  onMissing?: () => void;
}

const FILL = { width: '100%', height: '100%' } as const;

/** A picture from a plain address. Only another address draws it anew: a new style waits for one. */
export const UriImage = memo(
  function UriImage({ config, style, ...look }: Props) {
    return <Picture {...look} path={config.uri} style={[FILL, style]} />;
  },
  (before, after) => before.config.uri === after.config.uri,
);
