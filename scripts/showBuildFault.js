const { stripVTControlCharacters } = require('node:util');

const NEXT_CHANGE = '/next-change';

/**
 * Code that doesn't build is no script, and a browser that asks for it would show an empty page. It gets
 * one that shows the fault, and tries again after each change.
 */
module.exports = (serve, metro) => (request, response, next) => {
  if (request.url === NEXT_CHANGE) {
    metro
      .getBundler()
      .getBundler()
      .getWatcher()
      .once('change', () => response.end());
    return;
  }
  if (request.headers['sec-fetch-dest'] === 'script') {
    const { writeHead, end } = response;
    response.writeHead = (status, ...rest) => {
      if (status < 400) return writeHead.call(response, status, ...rest);
      response.end = (fault) => {
        const message = stripVTControlCharacters(JSON.parse(fault).message);
        end.call(response, `(${show})(${JSON.stringify(message)}, '${NEXT_CHANGE}')`);
      };
      return writeHead.call(response, 200, { 'Content-Type': 'text/javascript; charset=UTF-8' });
    };
  }
  return serve(request, response, next);
};

/** Runs in the browser. */
function show(message, nextChange) {
  const page = document.createElement('pre');
  page.textContent = message;
  page.style.cssText =
    'position: fixed; inset: 0; margin: 0; padding: 16px; overflow: auto; white-space: pre-wrap; overflow-wrap: anywhere; background: #9b2c2c; color: white';
  document.body.append(page);
  fetch(nextChange).then(() => location.reload());
}
