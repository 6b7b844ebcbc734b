/** Widgets of the home screen exist in builds for another platform only. */
export const WidgetSync = (): null => null;

export function requestWidgetRefresh(): void {}
