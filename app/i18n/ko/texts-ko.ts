/** The whole language: one file of the browser's build. */
export { ko as pack } from '.';
export { platformOverridesKo as platformOverrides } from './platform-overrides';
