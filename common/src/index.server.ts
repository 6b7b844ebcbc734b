// `@wendle/common` outside the app. Inside it the name leads to `./index`: the schema validator alone
// weighs more than the rest, and the app would load it at launch. The type checker refuses a doubled name.
export * from './index';
export * from './schemas';
export * from './server-exports';
