import { createHttpClient } from 'app/state/network/http';

/** Apart from the application's client: whoever uses the library looks after the session. */
export const http = createHttpClient(30_000);
