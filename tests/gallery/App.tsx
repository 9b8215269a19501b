/* eslint-disable @typescript-eslint/no-require-imports */
type Page = { App: React.ComponentType };

const isApp = new URLSearchParams(window.location.search).get('page') === 'editors';

/** All components; or, with `?page=editors`, the app itself with a home tab that opens every editor. */
export const { App } = (isApp ? require('../../app/App') : require('./Gallery')) as Page;
