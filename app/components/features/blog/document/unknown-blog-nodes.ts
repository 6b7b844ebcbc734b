const reported = new Set<string>();

/**
 * Newer posts may hold what this app can't draw yet. One line of the log tells of each
 * kind; nothing is drawn.
 */
export function reportUnknownBlogNode(kind: string, type: unknown): null {
  const message = `[blog] Skipped an unsupported ${kind}: ${type}`;
  if (!reported.has(message)) console.warn(message);
  reported.add(message);
  return null;
}

export const resetBlogNodeReports = (): void => reported.clear();
