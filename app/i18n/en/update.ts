export const update = {
  title: 'Update Wendle',
  detail: 'This version is no longer supported. Update to the latest version to keep reading.',
  // Never shown: what Android says stands in platform-overrides.ts.
  action: 'Update in the App Store',
  currentVersion: (version: string) => `Installed version ${version}`,
  promptTitle: 'A new version of Wendle',
  promptDetail: (version: string) => `Version ${version} is ready. Update to get the latest improvements.`,
  whatsNew: "What's new",
  later: 'Later',
  downloadInstall: 'Download and install',
  downloading: (percent: number | null) => (percent === null ? 'Downloading…' : `Downloading… ${percent}%`),
  verifying: 'Checking the download…',
  install: 'Install the update',
  cancel: 'Cancel',
  retry: 'Try again',
  downloadFailed: "The download didn't finish. Check your connection and try again.",
  storageFailed: 'Not enough free storage for the update. Free up some space, or download it in the browser.',
  verifyFailed:
    "The update downloaded but couldn't be checked on this phone. Download it in the browser instead.",
  memoryFailed: 'This phone ran out of memory while checking the update. Download it in the browser instead.',
  checksumFailed: 'The downloaded file was damaged and has been deleted. Please try again.',
  installFailed: "The installer didn't open. Try again, or download the update in the browser.",
  openInBrowser: 'Download in the browser instead',
  installPermission:
    'The first time, Android asks you to allow installs from Wendle: turn on “Allow from this source”, then go back to finish. Your account and reading progress are kept.',
};
