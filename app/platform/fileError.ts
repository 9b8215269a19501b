/** A file that is missing, or that couldn't be read, written or transferred. */
export class FileError extends Error {
  readonly name = 'FileError';

  constructor(
    message: string,
    readonly path: string,
    options?: { cause?: unknown },
  ) {
    super(message, options);
  }
}

/** Does something with a file; whatever goes wrong becomes a `FileError`. */
export async function attempt<T>(what: string, path: string, action: () => Promise<T>): Promise<T> {
  try {
    return await action();
  } catch (cause) {
    const reason = cause instanceof Error ? cause.message : String(cause);
    throw new FileError(`Could not ${what} ${path}: ${reason}`, path, { cause });
  }
}
