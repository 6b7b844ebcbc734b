/** The page brings the launch picture along, so that it stands before any of the app's code is here. */
export const findLaunchPicture = (): HTMLElement | null => document.getElementById('launch');

export async function keepSplash(): Promise<void> {}

export async function hideSplash(): Promise<void> {
  findLaunchPicture()?.remove();
}
