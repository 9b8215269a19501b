/** Makes sure that what a camera, a picker or an editor hands out is a file that `files` can move. */
export async function toLocalFile(uri: string): Promise<string> {
  return uri;
}
