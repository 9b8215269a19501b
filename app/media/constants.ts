export const UPLOAD_IMAGE = 'app/media/UPLOAD_IMAGE' as const;
export const UPLOAD_IMAGE_SUCCESS = 'app/media/UPLOAD_IMAGE_SUCCESS' as const;
export const UPLOAD_IMAGE_FAILURE = 'app/media/UPLOAD_IMAGE_FAILURE' as const;
export const SET_CACHE_ENTRY = 'app/media/SET_CACHE_ENTRY' as const;
export const CLEAR_CACHE = 'app/media/CLEAR_CACHE' as const;
