// Outside the app, which leaves the schema validator out.
export * from '../schemas/typing-practice';
export * from './index';
