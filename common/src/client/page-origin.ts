/** Only a page in a browser comes from its server. Installed apps and the server itself are told where it is. */
export const PAGE_ORIGIN: string | null = null;
