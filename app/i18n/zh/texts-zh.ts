/** The whole language: one file of the browser's build. */
export { zh as pack } from '.';
export { platformOverridesZh as platformOverrides } from './platform-overrides';
