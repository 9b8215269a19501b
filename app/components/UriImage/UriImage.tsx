import { memo, useEffect, useState, type ReactElement } from 'react';

import { Picture } from 'app/platform/picture/Picture';
import type { PictureLook } from 'app/platform/picture/pictureLook';
import { forgetRetry, retryLater } from 'app/state/network/retries';

interface Props extends PictureLook {
  config: { uri: string };
  /** Drawn in place of a picture that can't be had. */
  fallback?: ReactElement;
}

/** More follow only when the connection returns or somebody refreshes what they see. */
const MOST_ATTEMPTS = 4;

const FILL = { width: '100%', height: '100%' } as const;

/** A picture from a plain address. Only another address draws it anew: a new style waits for one. */
export const UriImage = memo(
  function UriImage(props: Props) {
    return <Attempts key={props.config.uri} {...props} />;
  },
  (before, after) => before.config.uri === after.config.uri,
);

function Attempts({ config: { uri }, fallback, style, ...look }: Props) {
  const [name] = useState({});
  const [attempt, setAttempt] = useState(1);
  const [missed, setMissed] = useState(0);
  useEffect(() => () => forgetRetry(name), [name]);

  if (missed === attempt && fallback) return fallback;
  return (
    <Picture
      {...look}
      key={attempt}
      path={uri}
      style={[FILL, style]}
      onMissing={() => {
        setMissed(attempt);
        // Image views don't say why: a bad line is soon better, but there may be no such picture.
        retryLater(name, () => setAttempt(attempt + 1), attempt < MOST_ATTEMPTS);
      }}
    />
  );
}
