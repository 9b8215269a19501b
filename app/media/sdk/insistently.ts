import type { HttpError } from 'app/state/network/types';

/** Sends once more what got no answer. A bad line loses many, and none of these requests harms twice. */
export async function insistently<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (error) {
    if ((error as Partial<HttpError>).response) throw error;
    return send();
  }
}
