import { useRef } from 'react';
import { type LayoutChangeEvent, type TextInput as ToolkitTextInput, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { TextField } from '@/components/shared/field/text-field';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { AccountNotFoundNotice } from './account-not-found-notice';
import { AppleSignInButton } from './apple-sign-in-button';
import { MIN_PASSWORD_LENGTH } from './auth-input';
import type { AuthMode } from './auth-modes';
import { OtpFields } from './otp-fields';
import { ResetFields } from './reset-fields';
import type { AuthForm } from './use-auth-form';

interface FieldsProps {
  mode: AuthMode;
  form: AuthForm;
  /** Told the place of a notice that has come where a small window may not show it. */
  onNotice: (event: LayoutChangeEvent) => void;
}

/** The fields, buttons and notes of one way to sign in. */
export function AuthModeFields({ mode, form, onNotice }: FieldsProps) {
  const t = useT().auth;
  const password = useRef<ToolkitTextInput>(null);
  const asksPassword = mode === 'password' || mode === 'signup';
  return (
    <View className="gap-3.5">
      <TextField
        label={t.fields.email}
        value={form.email}
        onChangeText={form.setEmail}
        placeholder="name@example.com"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="username"
        submitBehavior={asksPassword ? 'submit' : 'blurAndSubmit'}
        returnKeyType={asksPassword ? 'next' : 'done'}
        onSubmitEditing={() => password.current?.focus()}
      />
      {asksPassword && (
        <View>
          <TextField
            ref={password}
            label={t.fields.password}
            value={form.password}
            onChangeText={form.setPassword}
            placeholder={
              mode === 'signup' ? t.fields.minPassword(MIN_PASSWORD_LENGTH) : t.fields.passwordPlaceholder
            }
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete={mode === 'signup' ? 'new-password' : 'current-password'}
            textContentType={mode === 'signup' ? 'newPassword' : 'password'}
            returnKeyType="go"
            blurOnSubmit={false}
            onSubmitEditing={() => form.submit(mode)}
          />
          {mode === 'password' && (
            <Pressable
              role="button"
              onPress={form.openReset}
              className="-mb-3.5 h-11 justify-center self-end px-1 active:opacity-60"
            >
              <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">
                {t.fields.forgotPassword}
              </Text>
            </Pressable>
          )}
        </View>
      )}
      {mode === 'otp' && <OtpFields form={form} />}
      {mode === 'reset' && <ResetFields form={form} />}
      {!asksPassword && form.accountNotFound && (
        <AccountNotFoundNotice onSignUp={form.openSignUp} onLayout={onNotice} />
      )}
      {(mode !== 'reset' || form.resetCodeSent) && (
        <ChunkyButton
          size="lg"
          label={t.submit[mode]}
          loading={form.pendingAction === 'submit'}
          accessibilityLabel={form.pendingAction === 'submit' ? t.submitting[mode] : undefined}
          onPress={() => form.submit(mode)}
        />
      )}
      {mode !== 'reset' && form.appleAvailable && (
        <AppleSignInButton
          loading={form.pendingAction === 'apple'}
          disabled={form.pendingAction !== null}
          onPress={form.appleSignIn}
        />
      )}
      <View className="flex-row items-center justify-center gap-1.5">
        <AppIcon name="shield-checkmark-outline" size={14} color="subtle" />
        <Text className="shrink text-[12px] text-subtle dark:text-subtle-dark">{t.drawer.securityNote}</Text>
      </View>
    </View>
  );
}
