/** The package that came isn't the release's. */
export class ApkChecksumError extends Error {
  override name = 'ApkChecksumError';
  constructor() {
    super('APK checksum mismatch');
  }
}

export class ApkStorageError extends Error {
  override name = 'ApkStorageError';
  constructor(message = 'Not enough storage for the APK') {
    super(message);
  }
}

/** The package could not be looked at. */
export class ApkVerifyError extends Error {
  override name = 'ApkVerifyError';
  readonly memory: boolean;
  constructor(cause: unknown) {
    const reason = cause instanceof Error ? cause.message : String(cause);
    super(`APK verification failed: ${reason}`);
    this.memory = /OutOfMemory|out of memory/i.test(reason);
  }
}
