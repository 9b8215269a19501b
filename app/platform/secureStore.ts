import * as SecureStore from 'expo-secure-store';

// A push can start the app while the phone is locked: the secrets must be readable then too.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export function getSecret(name: string): Promise<string | null> {
  return SecureStore.getItemAsync(name, options);
}

export function setSecret(name: string, value: string): Promise<void> {
  return SecureStore.setItemAsync(name, value, options);
}

export function deleteSecret(name: string): Promise<void> {
  return SecureStore.deleteItemAsync(name, options);
}
