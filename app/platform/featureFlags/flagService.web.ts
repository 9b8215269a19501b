export const loadFlagService = () => import('@optimizely/react-sdk');
