/* eslint-disable @typescript-eslint/no-require-imports */
type Page = { App: React.ComponentType };

const isWide = window.self === window.top && window.innerWidth >= 1000;

function page(): Page {
  // The app itself, with a home tab that opens every editor.
  if (new URLSearchParams(window.location.search).get('page') === 'editors') {
    return require('../../app/App');
  }
  // Components are seen on a phone's screen, which the app fills on a computer, too.
  document.documentElement.style.setProperty('--app-width', 'none');
  return isWide ? require('./Frame') : require('./Gallery');
}

export const { App } = page();
