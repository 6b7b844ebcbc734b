/** Only a browser tells of this key; on Android the system's Back takes its part. */
export function useEscapeKey(_onPress: () => unknown, _enabled: boolean): void {}
