export { en as pack } from '.';
export { platformOverridesEn as platformOverrides } from './platform-overrides';
