/** The whole language: one file of the browser's build. */
export { es as pack } from '.';
export { platformOverridesEs as platformOverrides } from './platform-overrides';
