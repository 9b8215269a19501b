import * as SecureStore from 'expo-secure-store';

// A push can start the app while the phone is locked: the secrets must be readable then too.
const keychainAccessible = SecureStore.AFTER_FIRST_UNLOCK;

/** Each secret lies under a key of its own: Android may lose one, which would take the others along. */
const optionsFor = (name: string) => ({ keychainAccessible, keychainService: name });

export function getSecret(name: string): Promise<string | null> {
  return SecureStore.getItemAsync(name, optionsFor(name));
}

export function setSecret(name: string, value: string): Promise<void> {
  return SecureStore.setItemAsync(name, value, optionsFor(name));
}

export function deleteSecret(name: string): Promise<void> {
  return SecureStore.deleteItemAsync(name, optionsFor(name));
}
