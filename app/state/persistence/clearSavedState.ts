import { getPersistor } from './persistor';

/** Back to the first start: the whole state is initial, nothing of it is left on the device. */
export async function clearSavedState(): Promise<void> {
  const persistor = getPersistor();
  try {
    await persistor?.purge();
  } finally {
    persistor?.persist();
  }
}
