import { useEffect, useState } from 'react';
import { onForegroundChange } from '@/platform/app-state';
import { type AppLocale, DEFAULT_APP_LOCALE } from './app-locales';
import { bringLanguage, isLanguageHere } from './messages';

/**
 * The wanted locale once its texts are here, and until then the one before. When they can't be had the wanted
 * one counts all the same, with English texts, and they are asked for again on each return to the app.
 */
export function useLocaleInForce(wanted: AppLocale): AppLocale {
  const [inForce, setInForce] = useState<{ locale: AppLocale }>({ locale: DEFAULT_APP_LOCALE });
  const here = isLanguageHere(wanted);
  if (here && inForce.locale !== wanted) setInForce({ locale: wanted });

  useEffect(() => {
    if (here) return;
    let overtaken = false;
    const bring = async () => {
      await bringLanguage(wanted).catch(() => {});
      // A new object, since the texts may have come to a locale that is in force already.
      if (!overtaken) setInForce({ locale: wanted });
    };
    bring();
    const stop = onForegroundChange((foreground) => {
      if (foreground) bring();
    });
    return () => {
      overtaken = true;
      stop();
    };
  }, [here, wanted]);

  return here ? wanted : inForce.locale;
}
