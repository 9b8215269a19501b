export { PhotoEditorHost } from './cropEditor/PhotoEditorHost';
export { PhotoEditorError, editPhoto as openPhotoEditor } from './cropEditor/editPhoto';
export type { EditedPhoto } from './cropEditor/editPhoto';
