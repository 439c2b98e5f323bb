import type { AppLanguage, GlobalRecord } from '../src/app/configurations/model';

/** The languages that a set can show: those that it offers, and those that it only has a page tree in. */
export const languagesOf = ({ availableTranslations = [], hasMultiLanguageSystem, zelmalConfig = {} }: GlobalRecord): AppLanguage[] => {
  const ofTrees = hasMultiLanguageSystem ? (Object.keys(zelmalConfig).filter((key) => !Number(key)) as AppLanguage[]) : [];
  return [...new Set<AppLanguage>(['en', ...availableTranslations, ...ofTrees])];
};
