/**
 * Lets a browser flow reach into the running app, for example to deliver a push or to read the
 * store: the value lies on `tovima` of the global object. Only builds of type "local" have it.
 */
export function openTestDoor(name: string, value: unknown): void {
  if ((process.env.EXPO_PUBLIC_BUILD_TYPE || 'local') !== 'local') return;
  const holder = globalThis as { tovima?: Record<string, unknown> };
  holder.tovima = { ...holder.tovima, [name]: value };
}
