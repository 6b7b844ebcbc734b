export * from './active-locale';
export * from './app-locales';
export * from './i18n-context';
export * from './messages';
