import type { Id } from 'app/utils/types';

import { getPersistor } from './persistor';

/** Back to the first start: the whole state is initial, nothing of it is left on the device. */
export const clearSavedState = (): Promise<void> => startAfresh((persistor) => persistor.purge());

/** Like `clearSavedState`, but `getPersistor().bringBack` can give this account its state again. */
export const putStateAside = (account: Id): Promise<void> =>
  startAfresh((persistor) => persistor.putAside(account));

async function startAfresh(
  leave: (persistor: NonNullable<ReturnType<typeof getPersistor>>) => Promise<void>,
): Promise<void> {
  const persistor = getPersistor();
  if (!persistor) return;
  try {
    await leave(persistor);
  } finally {
    persistor.persist();
  }
}
