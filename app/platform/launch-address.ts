/** The system hands links to the router's own hook. */
export function rewriteLaunchAddress(_rewrite: (path: string) => string): void {}

/** The app's memory outlives its view, which Android may build anew. */
export function keepOpenPage(_link: string): void {}
