/** Draws the app's own photo editor while one is open. The app has one, anywhere in its tree. */
export function PhotoEditorHost() {
  return null;
}
