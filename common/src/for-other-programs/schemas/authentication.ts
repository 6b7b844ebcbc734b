/*
 * Zod schemas for the forms of signing in, signing up and resetting a password, built from shared
 * field schemas. Signing in reads the password with simplePasswordSchema; signing up reads the new
 * one with passwordSchema and then compares it with its confirmation.
 */
import { z } from 'zod';
import { emailSchema, nameSchema, passwordSchema, simplePasswordSchema } from '../../schemas/fields';
import {
  createPasswordConfirmationSchema,
  passwordConfirmation,
  withMatchingPasswords,
} from './password-confirmation';

export const userAuthSchema = z.object({ email: emailSchema });

export const signInEmailSchema = z.object({ email: emailSchema });

export const signInPasswordSchema = z.object({ email: emailSchema, password: simplePasswordSchema });

export const signInOtpSchema = z.object({ email: emailSchema, otp: z.string() });

export const forgotPasswordSchema = z.object({ email: emailSchema });

/**
 * The same object as forgotPasswordSchema, so a change to one changes both.
 */
export const resetPasswordEmailSchema = forgotPasswordSchema;

export const resetPasswordSchema = createPasswordConfirmationSchema();

export const resetPasswordSetSchema = resetPasswordSchema;

export const signUpSchema = withMatchingPasswords(
  z.object({
    firstName: nameSchema,
    lastName: nameSchema,
    email: emailSchema,
    password: passwordSchema,
    passwordConfirmation,
    image: z.string().nullable(),
  }),
);
