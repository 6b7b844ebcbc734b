/** The whole language: one file of the browser's build. */
export { fr as pack } from '.';
export { platformOverridesFr as platformOverrides } from './platform-overrides';
