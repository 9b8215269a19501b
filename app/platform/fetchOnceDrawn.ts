/** Asks the network. Phones draw beside the app's code: there a request holds nothing up. */
export const fetchOnceDrawn: typeof fetch = (...asked) => fetch(...asked);
