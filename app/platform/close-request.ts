/** What a modal window does when the system's Back asks it to close. */
export const useCloseRequest = (onRequest: () => unknown, _visible: boolean): (() => void) | undefined =>
  onRequest;
