/** What a phone's system says in the dialogs that a browser's page has to show by itself. */
export interface SystemDialogTexts {
  share: string;
  copy: string;
  close: string;
  notificationSettings: string;
  notificationSettingsDetail: string;
  packageInstaller: string;
  packageInstallerDetail: (file: string) => string;
}

let read: () => SystemDialogTexts;

export const systemDialogTexts = {
  /** Read anew for each dialog, so that it speaks the language of that moment. */
  install(readTexts: () => SystemDialogTexts): void {
    read = readTexts;
  },
  get: (): SystemDialogTexts => read(),
};
