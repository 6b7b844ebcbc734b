/**
 * Lists the MIME types of uploads and their size limits, which are counted in bytes: 2 megabytes
 * are 2,097,152.
 */
const MEGABYTE = 1024 * 1024;

export const IMAGE_MIME_TYPES = ['image/jpeg', 'image/png', 'image/webp', 'image/svg+xml'] as const;

export const VIDEO_MIME_TYPES = ['video/mp4', 'video/webm'] as const;

/**
 * Built from both lists, so a type added to either counts here too.
 */
export const ALL_MIME_TYPES = [...IMAGE_MIME_TYPES, ...VIDEO_MIME_TYPES] as const;

/** What anyone may upload: an SVG can carry scripts. */
export const SAFE_IMAGE_MIME_TYPES = ['image/jpeg', 'image/png', 'image/webp'] as const;

export const MAX_SIZE_PUBLIC = 2 * MEGABYTE;
export const MAX_SIZE_USER = 5 * MEGABYTE;
export const MAX_SIZE_ADMIN = 20 * MEGABYTE;
export const MAX_SIZE_ARTICLE_VIDEO = 200 * MEGABYTE;
