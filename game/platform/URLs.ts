import { settings, type UrlName } from './Settings';

const DEFAULTS: Record<Exclude<UrlName, 'STORE_APPLE'>, string> = {
  PRIVACY: 'https://kickvale.example/privacy-policy',
  CONTACTS: 'https://kickvale.example/contacts',
  INSTAGRAM_PAGE: 'https://kickvale.example/instagram',
  FACEBOOK_PAGE: 'https://kickvale.example/facebook',
  FACEBOOK_GAME_GROUP: 'https://kickvale.example/community',
  FONT_LICENSE: 'https://openfontlicense.org',
  BARLOW_FONT: 'https://fonts.google.com/specimen/Barlow+Condensed/about',
  // Beside the page, where the build writes it.
  LICENSES: 'licenses.txt',
  STORE_GOOGLE: 'https://play.google.com/store/apps/details?id=example.kickvale',
};

/** The pages that the program opens outside itself; the settings may give each another address. */
export const URLs = {
  get(name: UrlName): string {
    return settings.urls[name] ?? (name === 'STORE_APPLE' ? URLs.get('STORE_GOOGLE') : DEFAULTS[name]);
  },
};
