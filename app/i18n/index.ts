/** The app's one source of texts and locale facts. The provider stands in './i18n-provider'. */
export * from './active-locale';
export * from './app-locales';
export * from './i18n-context';
export * from './messages';
