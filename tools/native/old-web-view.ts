/*
 * Builds one static HTML page as a string and leaves it to the caller to store it. The app's name
 * becomes title and heading. Below it comes one paragraph per requested language, in the order
 * given, and then a store link for each program.
 */
import { languages } from '../../src/app/configurations/languages';
import type { AppLanguage } from '../../src/app/configurations/model';

/**
 * The `Record` type makes the compiler demand a text for every `AppLanguage`. The texts enter the
 * page unescaped, so a `&` or `<` in them must be written as an entity.
 */
const TEXTS: Readonly<Record<AppLanguage, string>> = {
  en: 'This app needs a newer version of Android System WebView. Please update it and Google Chrome in the Play Store, then open the app again.',
  ru: 'Приложению нужна более новая версия Android System WebView. Обновите её и Google Chrome в Play Маркете, затем снова откройте приложение.',
  kk: 'Қолданбаға Android System WebView жүйесінің жаңарақ нұсқасы қажет. Оны және Google Chrome браузерін Play Store дүкенінде жаңартып, қолданбаны қайта ашыңыз.',
  bg: 'Приложението изисква по-нова версия на Android System WebView. Моля, обновете я заедно с Google Chrome в Play Store и отворете приложението отново.',
  de: 'Diese App benötigt eine neuere Version von Android System WebView. Bitte aktualisieren Sie diese und Google Chrome im Play Store und öffnen Sie die App dann erneut.',
  gr: 'Η εφαρμογή χρειάζεται νεότερη έκδοση του Android System WebView. Ενημερώστε το, μαζί με το Google Chrome, από το Play Store και ανοίξτε ξανά την εφαρμογή.',
  fr: 'Cette application a besoin d’une version plus récente d’Android System WebView. Mettez-la à jour, ainsi que Google Chrome, dans le Play Store, puis rouvrez l’application.',
};

/** Android shows web pages with the one or, before version 10, with the other. */
const PROGRAMS = { 'Android System WebView': 'com.google.android.webview', 'Google Chrome': 'com.android.chrome' };

/** The page that an Android phone shows in place of the app if its web view is too old. So it is plain enough for any, and needs no script. */
export const oldWebViewPage = (appName: string, shown: readonly AppLanguage[]): string => {
  // The ampersand goes first: "Sea & <Sun>" becomes "Sea &amp; &lt;Sun>". In the other order, the
  // `&` of `&lt;` would be escaped again and show as text. Quotes can stay, since the name is used
  // only between tags, not in an attribute.
  const name = appName.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${name}</title>
    <style>
      body { max-width: 480px; margin: 0 auto; padding: 64px 24px; background: #fff; color: #22282b; font: 17px/1.5 sans-serif; }
      a { display: block; margin-top: 12px; padding: 12px; border-radius: 16px; background: #22282b; color: #fff; text-align: center; text-decoration: none; }
    </style>
  </head>
  <body>
    <h1>${name}</h1>
${shown.map((language) => `    <p lang="${languages[language].tag}">${TEXTS[language]}</p>`).join('\n')}
${Object.entries(PROGRAMS)
  .map(([program, id]) => `    <a href="https://play.google.com/store/apps/details?id=${id}">${program}</a>`)
  .join('\n')}
  </body>
</html>
`;
};
