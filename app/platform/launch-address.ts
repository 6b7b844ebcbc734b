/** The system hands links to the router's own hook. */
export function rewriteLaunchAddress(_rewrite: (path: string) => string): void {}
