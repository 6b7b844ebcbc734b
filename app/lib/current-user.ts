let userId: string | null = null;

/** Who is signed in, for what is kept outside of components. */
export const currentUserId = (): string | null => userId;

export function setCurrentUserId(next: string | null): void {
  userId = next;
}
