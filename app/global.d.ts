/// <reference types="uniwind/types" />

declare module '*.css';

declare module '*?raw' {
  const text: string;
  export default text;
}

declare module '*.png' {
  const picture: number;
  export default picture;
}
