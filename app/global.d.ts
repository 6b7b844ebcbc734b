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
