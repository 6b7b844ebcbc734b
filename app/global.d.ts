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

/** What lies under the toolkit's elements in a browser. */
declare module 'react-native-web' {
  export function unstable_createElement(
    tag: string,
    props: object,
  ): import('react').ReactElement<{ className?: string }>;
}
