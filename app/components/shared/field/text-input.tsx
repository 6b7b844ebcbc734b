/*
 * Wraps the toolkit's text input so that font family, placeholder colour and text scaling are
 * settled in one place. In the style array later entries win: the caller's style overrides the
 * family and the Android defaults, and the scaling result overrides the caller's style. A family
 * is set only if neither the classes nor the style name one.
 */
import type { ComponentProps, Ref } from 'react';
import { Platform, TextInput as ToolkitTextInput } from 'react-native';
import { useI18n } from '@/i18n';
import { useTextScaling } from '@/platform/text-scaling';
import { cjkFamilyFor, fontFamilies, localeFontFace } from '../text/font-families';
import { readFontStyle } from '../text/font-style';
import { cn } from '../theme/cn';
import { type Color, useColor } from '../theme/use-color';

export interface TextInputProps
  extends Omit<ComponentProps<typeof ToolkitTextInput>, 'placeholderTextColor'> {
  ref?: Ref<ToolkitTextInput>;
  placeholderTextColor?: Color;
  /** The language of what is typed where it isn't the interface's. */
  lang?: string;
}

/** Every text field of the app. What is typed is set in one family. */
export function TextInput(props: TextInputProps) {
  const { className, style, lang, multiline = false } = props;
  const { locale } = useI18n();
  const placeholderTextColor = useColor(props.placeholderTextColor);
  const scaling = useTextScaling(props);
  // The choice rests on the interface locale and `lang`, not on the characters typed, so the
  // family doesn't change while somebody types.
  const family =
    localeFontFace(locale, lang) === 'hangul' ? fontFamilies.hangul : cjkFamilyFor(locale, lang, null);
  return (
    <ToolkitTextInput
      {...props}
      placeholderTextColor={placeholderTextColor}
      className={cn('tracking-[0px]', !multiline && 'py-0', className)}
      style={[
        !readFontStyle(className, style).namesFamily && { fontFamily: family },
        Platform.OS === 'android' && {
          includeFontPadding: false,
          textAlignVertical: multiline ? 'top' : 'center',
        },
        style,
        scaling,
      ]}
    />
  );
}
