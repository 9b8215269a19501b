import { createHttpClient } from 'app/state/network/http';

/** Apart from the application's client: a refusal here says nothing about the session. */
export const http = createHttpClient(30_000);
