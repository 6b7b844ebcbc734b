import { z } from 'zod';
import { hasMatchingImageSignature, type UploadedFile } from '../uploads/image-signature';
import {
  ALL_MIME_TYPES,
  MAX_SIZE_ADMIN,
  MAX_SIZE_ARTICLE_VIDEO,
  MAX_SIZE_PUBLIC,
  MAX_SIZE_USER,
  SAFE_IMAGE_MIME_TYPES,
  VIDEO_MIME_TYPES,
} from '../uploads/upload-limits';
import { requiredText } from './text';

export const publicUploadSchema = z.object({
  file: safeImage(MAX_SIZE_PUBLIC, 'File size exceeds 2MB limit'),
});

export const userUploadSchema = z.object({
  file: safeImage(MAX_SIZE_USER, 'File size exceeds 5MB limit'),
});

export const adminUploadSchema = z.object({
  file: z
    .file()
    .max(MAX_SIZE_ADMIN, 'File size exceeds 20MB limit')
    .mime([...ALL_MIME_TYPES], 'Only image and video files are allowed'),
});

export const adminArticleVideoUploadSchema = z.object({
  file: z
    .file()
    .max(MAX_SIZE_ARTICLE_VIDEO, 'Article videos must be 200MB or smaller')
    .mime([...VIDEO_MIME_TYPES], 'Only MP4 and WebM videos are allowed'),
});

/** The address of a stored file. */
export const uploadUrlSchema = requiredText;

/** A stored file's address that holds for `expiresIn` seconds. */
export const getFileUrlSchema = z.object({
  fileName: requiredText,
  expiresIn: z.number().min(60).max(86_400).default(3600),
});

/** Validates asynchronously, since it reads the file's first bytes. */
function safeImage(maximumBytes: number, tooLarge: string) {
  return z
    .file()
    .max(maximumBytes, tooLarge)
    .mime([...SAFE_IMAGE_MIME_TYPES], 'Only JPEG, PNG and WebP images are allowed')
    .refine(matchesItsType, 'Image content does not match its file type');
}

/** The validator's `File` is empty where the platform's types are absent, as in this package. */
function matchesItsType(file: unknown): Promise<boolean> {
  return hasMatchingImageSignature(file as UploadedFile);
}
