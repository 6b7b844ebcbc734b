/** All code of an installed app is on the device. */
export async function reloadServedApp(_beforeReload?: () => Promise<void>): Promise<void> {}
