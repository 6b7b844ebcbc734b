/** The whole language: one file of the browser's build. */
export { zhHant as pack } from '.';
export { platformOverridesZhHant as platformOverrides } from './platform-overrides';
