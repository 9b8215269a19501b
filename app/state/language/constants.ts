export const CHANGE_LOCALE = 'app/LanguageProvider/CHANGE_LOCALE' as const;
