interface Options {
  /** Also when the server still has the same build. */
  always?: boolean;
  beforeReload?: () => Promise<void>;
}

/** All code of an installed app is on the device. */
export async function reloadServedApp(_options?: Options): Promise<void> {}
