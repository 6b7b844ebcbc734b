/// <reference types="uniwind/types" />

declare module '*.css';

declare module '*?raw' {
  const text: string;
  export default text;
}

/** The bundler's number for the file. */
declare module '*.png' {
  const picture: number;
  export default picture;
}

declare module '*.webp' {
  const picture: number;
  export default picture;
}

declare module '*.wav' {
  const sound: number;
  export default sound;
}

/** The bundler's own: asks for a module that isn't here yet. */
declare function __registerSegment(segment: number, bring: (module: number) => void): void;

/** What lies under the toolkit's elements in a browser. */
declare module 'react-native-web' {
  export function unstable_createElement(
    tag: string,
    props: object,
  ): import('react').ReactElement<{ className?: string; dir?: string }>;
  export const StyleSheet: { create<Styles>(styles: Styles): Record<keyof Styles, object> };
}

declare module 'react-native-web/dist/exports/*/index' {
  const Element: import('react').ComponentType<{ style: unknown }>;
  export default Element;
}

declare module 'react-native-web/dist/modules/forwardedProps' {
  const lists: Record<string, Record<string, true>>;
  export = lists;
}

declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  const context: import('react').Context<boolean>;
  export default context;
}

declare module 'react-native-web/dist/exports/StyleSheet/compiler/index' {
  type Style = Record<string, unknown>;
  /** The class names of a style, and the rules that they need: texts and their weight. */
  type Compiled = [names: Style, rules: [texts: string[], weight: number][]];
  export function atomic(style: Style): Compiled;
  export function classic(style: Style, name: string): Compiled;
  export function inline(style: Style, isRTL: boolean): Style;
}

declare module 'react-native-web/dist/exports/StyleSheet/dom/index' {
  export function createSheet(): { insert(rule: string, weight: number): void };
}

declare module 'react-native-web/dist/exports/StyleSheet/preprocess' {
  export function preprocess(style: Record<string, unknown>): Record<string, unknown>;
}

declare module 'styleq' {
  type Style = Record<string, unknown>;
  export const styleq: {
    factory(options: {
      transform: (style: Style) => Style;
    }): (styles: unknown) => [className: string, style: Style | null];
  };
}

declare module 'styleq/transform-localize-style' {
  export function localizeStyle(style: Record<string, unknown>, isRTL: boolean): Record<string, unknown>;
}
