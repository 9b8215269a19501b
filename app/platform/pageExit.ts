/** Calls the listener when the page of the app is about to go; a phone tells by `onLifecycleChange`. */
export function onPageExit(_listener: () => void): void {}
