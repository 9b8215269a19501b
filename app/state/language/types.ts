export interface LanguageState {
  locale: string;
  isRTL: boolean;
}
